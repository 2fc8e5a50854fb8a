namespace Engine;

/// <summary>
/// Plays one of several recordings of the same thing, each time another one and at a slightly other pitch. Plays may overlap.
/// It draws no random numbers, so no sound ever changes which cards come.
/// </summary>
public sealed class SoundVariations : Component
{
    /// <summary>Steps of this length spread evenly between 0 and 1, and never seem to repeat.</summary>
    const double GoldenPart = 0.618034;

    readonly string name;
    readonly List<SoundSource> sources = [];
    IReadOnlyList<SoundClip>? clips;
    int plays;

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
        source.Clip = clips[plays % clips.Count];
        source.Pitch = 1 + (PitchSpread * (float)((2 * (plays * GoldenPart % 1)) - 1));
        source.Group = Group;
        source.Play();
        plays++;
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
