using Engine;

namespace Kestrune.Sound;

/// <summary>A sound with its mixer group, its pitch variation and its priority among other effects.</summary>
public sealed class SoundEffect
{
    readonly string name;
    readonly float pitchVariation;

    public SoundEffect(string name, SoundClip? clip, MixerGroup? mixerGroup)
    {
        this.name = name;
        AudioClip = clip;
        MixerGroup = mixerGroup;
    }

    /// <summary>Tells it from others: an effect can be paused and stopped by it.</summary>
    public string Name => name;

    public SoundClip? AudioClip { get; set; }

    /// <summary>How far the pitch may be off in either direction, 0 to 1.</summary>
    public float PitchVariation
    {
        get => pitchVariation;
        init => pitchVariation = Math.Clamp(value, 0, 1);
    }

    public MixerGroup? MixerGroup { get; }

    /// <summary>Effects of one group heed each other's priority. Empty for those that stand alone.</summary>
    public string GroupId { get; init; } = "";

    public int PriorityInGroup { get; init; }

    public Behaviour BehaviourOnPriorityCollision { get; init; } = Behaviour.Overlap;
}
