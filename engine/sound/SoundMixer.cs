namespace Engine;

/// <summary>Groups of sounds whose volumes are set together, each by the name of its parameter.</summary>
public sealed class SoundMixer
{
    readonly List<MixerGroup> groups = [];

    public IReadOnlyList<MixerGroup> Groups => groups;

    public MixerGroup AddGroup(string name, string volumeParameter)
    {
        var group = new MixerGroup(this, name, volumeParameter);
        groups.Add(group);
        return group;
    }

    public MixerGroup? FindGroup(string name) => groups.Find(group => group.Name == name);

    /// <summary>Sets a volume in decibels: 0 leaves the sounds as they are, -80 silences them. False when no group has this parameter.</summary>
    public bool SetFloat(string parameter, float decibels)
    {
        var group = groups.Find(group => group.VolumeParameter == parameter);
        if (group == null) return false;
        group.Decibels = decibels;
        return true;
    }

    /// <summary>The volume in decibels; null when no group has this parameter.</summary>
    public float? GetFloat(string parameter) => groups.Find(group => group.VolumeParameter == parameter)?.Decibels;
}
