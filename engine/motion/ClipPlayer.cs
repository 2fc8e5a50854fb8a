namespace Engine;

/// <summary>Plays clips by name, one at a time, or poses its object without playing.</summary>
public sealed class ClipPlayer : Component, IAnimated
{
    readonly Dictionary<string, PlayedClip> clips = [];

    [StartsFresh]
    PosedObject? posed;

    [StartsFresh]
    AnimationNotices? notices;

    PlayedClip? playing;
    double playedTo;

    public ClipPlayer(params ReadOnlySpan<Clip> clips)
    {
        foreach (var clip in clips) Add(clip);
        if (clips.Length > 0) First = clips[0].Name;
    }

    /// <summary>The name of the clip that <see cref="PlayAutomatically"/> plays.</summary>
    public string? First { get; set; }

    /// <summary>Plays the first clip whenever the object is switched on.</summary>
    public bool PlayAutomatically { get; set; } = true;

    public IReadOnlyDictionary<string, PlayedClip> Clips => clips;

    /// <summary>Adds a clip under its own name, unless there is one of that name.</summary>
    public void Add(Clip clip) => clips.TryAdd(clip.Name, new PlayedClip(clip));

    /// <summary>Plays from the start, instead of whatever played; false without such a clip.</summary>
    public bool Play(string clip)
    {
        Stop();
        if (!clips.TryGetValue(clip, out var next)) return false;
        next.Restart();
        next.Enabled = true;
        next.Weight = 1;
        playing = next;
        playedTo = Game.Clock.GameSeconds;
        Pose();
        return true;
    }

    /// <summary>Skips what plays to its end.</summary>
    public void Finish()
    {
        if (playing == null) return;
        playing.NormalisedTime = 1;
        Pose();
    }

    /// <summary>Leaves the object as it is.</summary>
    public void Stop()
    {
        if (playing != null) playing.Enabled = false;
        playing = null;
    }

    /// <summary>Poses the object once by all enabled clips, with the calls that the playing one has passed.</summary>
    public void Pose()
    {
        posed ??= new PosedObject(Object);
        foreach (var clip in clips.Values)
        {
            if (clip.Enabled) clip.Pose(posed, clip.Weight);
        }

        posed.Apply();
        if (playing is not { } played) return;
        notices ??= new AnimationNotices(this);
        played.CollectCalls(notices);
        if (played.Ended) Stop();
        notices.Tell();
    }

    void IAnimated.Animate(double now)
    {
        var seconds = now - playedTo;
        playedTo = now;
        if (playing == null || !Enabled) return;
        playing.Advance(seconds);
        Pose();
    }

    protected override void OnEnabled()
    {
        Game.Animators.Add(this);
        playedTo = Game.Clock.GameSeconds;
        if (PlayAutomatically && First != null) Play(First);
    }

    protected override void OnDisabled()
    {
        Game.Animators.Remove(this);
        Stop();
    }
}
