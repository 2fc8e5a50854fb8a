namespace Engine;

/// <summary>Plays one of several recordings of the same thing, each time another one and at a slightly other pitch. Plays may overlap.</summary>
public sealed class SoundVariations : Component
{
    readonly string name;
    readonly List<SoundSource> sources = [];
    IReadOnlyList<SoundClip>? clips;

    /// <param name="name">For "card-deal" these are "card-deal-1", "card-deal-2" and so on.</param>
    public SoundVariations(string name) => this.name = name;

    /// <summary>How far the pitch may be off in either direction; 0.05 is almost a half-tone.</summary>
    public float PitchSpread { get; set; }

    public MixerGroup? Group { get; set; }

    public void Play()
    {
        clips ??= SoundClip.Variations(name);
        if (clips.Count == 0) return;
        var source = FreeSource();
        source.Clip = clips[Game.Chance.Int(clips.Count)];
        source.Pitch = 1 + Game.Chance.Between(-PitchSpread, PitchSpread);
        source.Group = Group;
        source.Play();
    }

    SoundSource FreeSource()
    {
        foreach (var source in sources)
        {
            if (!source.Playing) return source;
        }

        var added = Object.Add<SoundSource>();
        sources.Add(added);
        return added;
    }
}
