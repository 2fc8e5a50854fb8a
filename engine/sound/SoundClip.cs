namespace Engine;

/// <summary>A packaged sound: an effect, or a loop such as the music.</summary>
public sealed class SoundClip
{
    internal SoundClip(string name, string file, double seconds)
    {
        Name = name;
        File = file;
        Seconds = seconds;
    }

    public string Name { get; }

    public string File { get; }

    public double Seconds { get; }

    /// <summary>The sound of that name. When it is missing, that is logged and the result is null.</summary>
    public static SoundClip? Find(string name) => RunningGame.Current.Sounds.Library.Find(name);

    /// <summary>Recordings of the same thing, named "name-1", "name-2" and so on.</summary>
    public static IReadOnlyList<SoundClip> Variations(string name) => RunningGame.Current.Sounds.Library.Variations(name);

    public override string ToString() => Name;
}
