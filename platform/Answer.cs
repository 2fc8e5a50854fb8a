using System.ComponentModel;
using Engine;

namespace Platform;

/// <summary>
/// One thing that the system tells the game. Left alone it suits a desktop; a launch argument of its name chooses another
/// answer, and so does whoever sets the value.
/// </summary>
public sealed class Answer<T>
{
    readonly string name;
    readonly Func<T> usual;
    readonly PerGame<Func<T>> source;

    public Answer(string name, Func<T> usual)
    {
        this.name = name;
        this.usual = usual;
        source = new PerGame<Func<T>>(FirstSource);
    }

    public T Value
    {
        get => source.Value();
        set => source.Value = () => value;
    }

    public override string ToString() => "--" + name;

    /// <summary>From now on asking throws, as a call into the system can.</summary>
    public void Fail() => source.Value = () => throw new InvalidOperationException($"The system did not answer: {name}.");

    Func<T> FirstSource()
    {
        if (LaunchArguments.Get(name) is not { } text) return usual;
        try
        {
            var chosen = Read(text);
            return () => chosen;
        }
        catch (Exception error) when (error is FormatException or ArgumentException)
        {
            RunningGame.Current.Journal.Error($"{this} cannot be \"{text}\".");
            return usual;
        }
    }

    static T Read(string text)
    {
        if (text is "" && typeof(T) == typeof(bool)) text = bool.TrueString;
        return (T)TypeDescriptor.GetConverter(typeof(T)).ConvertFromInvariantString(text)!;
    }
}
