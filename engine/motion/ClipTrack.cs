namespace Engine;

/// <summary>One property that a clip animates.</summary>
abstract class ClipTrack
{
    /// <summary>Binds this track to an object; null while nothing below that object has the track's name.</summary>
    public abstract TrackTarget? Find(PosedObject posed);
}

sealed class ClipTrack<T>(Animated<T> what, Keys<T> keys, string? child) : ClipTrack
{
    public T At(float time) => keys.At(time, what.Between);

    public override TrackTarget? Find(PosedObject posed) =>
        posed.Find(child) is { } target ? new TrackTarget<T>(this, posed.ValueOf(target, what)) : null;
}

/// <summary>A track together with what it changes on one object.</summary>
abstract class TrackTarget
{
    public abstract bool Gone { get; }

    /// <summary>Mixes the value of this time into the pose.</summary>
    public abstract void Take(float time, float weight);
}

sealed class TrackTarget<T>(ClipTrack<T> track, PosedValue<T> value) : TrackTarget
{
    public override bool Gone => value.Gone;

    public override void Take(float time, float weight) => value.Mix(track.At(time), weight);
}
