namespace Engine;

/// <summary>The playback position of one object in a clip.</summary>
[PartOfOwner]
public sealed class PlayedClip
{
    [StartsFresh]
    TrackTarget?[]? targets;

    double time;
    double calledUpTo = -1;

    internal PlayedClip(Clip? clip, float speed = 1)
    {
        Clip = clip;
        Speed = speed;
    }

    /// <summary>Whether the clip contributes to the pose.</summary>
    public bool Enabled { get; set; }

    public float Weight { get; set; } = 1;

    /// <summary>0 at the start, 1 at the end; a looping clip counts on.</summary>
    public float NormalisedTime
    {
        get => Length <= 0 ? 1 : (float)Math.Round(time / ClipLength, 6);
        set => time = value * ClipLength;
    }

    /// <summary>Seconds that one run takes at its speed.</summary>
    public float Length => Speed > 0 ? ClipLength / Speed : 0;

    public bool Loops => Clip?.Loops ?? false;

    internal Clip? Clip { get; }

    internal float Speed { get; }

    internal bool Ended => !Loops && time >= ClipLength - GameClock.Allowance;

    float ClipLength => Clip?.Length ?? 0;

    internal void Restart()
    {
        time = 0;
        calledUpTo = -1;
    }

    internal void Advance(double seconds)
    {
        time += seconds * Speed;

        // Jump to the exact end, where a clip's last keys often are.
        if (Ended) time = ClipLength;
    }

    /// <summary>Notes the calls that were passed since the last time.</summary>
    internal void CollectCalls(AnimationNotices notices)
    {
        if (Clip is not { Calls.Count: > 0 } clip) return;
        var now = time + GameClock.Allowance;
        var loopStart = Loops ? Math.Floor(Math.Max(0, calledUpTo) / clip.Length) * clip.Length : 0;

        // After a long gap, the calls of one loop are enough.
        if (Loops) loopStart = Math.Max(loopStart, (Math.Floor(now / clip.Length) - 1) * clip.Length);
        do
        {
            foreach (var call in clip.Calls)
            {
                if (loopStart + call.Time > calledUpTo && loopStart + call.Time <= now) notices.Add(call);
            }

            loopStart += clip.Length;
        }
        while (Loops && loopStart <= now);
        calledUpTo = now;
    }

    internal void Pose(PosedObject posed, float weight)
    {
        if (Clip == null) return;
        var at = (float)(Loops && ClipLength > 0 ? time % ClipLength : time);
        targets ??= new TrackTarget?[Clip.Tracks.Count];
        for (var i = 0; i < targets.Length; i++)
        {
            if (targets[i] is not { Gone: false }) targets[i] = Clip.Tracks[i].Find(posed);
            targets[i]?.Take(at, weight);
        }
    }
}
