namespace Engine;

/// <summary>Sounds that are made louder and quieter together.</summary>
public sealed class MixerGroup
{
    const float Silence = -80;

    internal MixerGroup(SoundMixer mixer, string name, string volumeParameter)
    {
        Mixer = mixer;
        Name = name;
        VolumeParameter = volumeParameter;
    }

    public SoundMixer Mixer { get; }

    public string Name { get; }

    public string VolumeParameter { get; }

    public float Decibels { get; internal set; }

    /// <summary>The group's decibels as a factor for the volume.</summary>
    internal float Strength => Decibels <= Silence ? 0 : MathF.Pow(10, Decibels / 20);
}
