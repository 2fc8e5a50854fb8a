using System.ComponentModel;
using Engine;

namespace Platform;

/// <summary>
/// One value that a phone's system would tell the game. Its default suits a desktop; a launch argument of its name, or a test, can set
/// another.
/// </summary>
public sealed class Answer<T> : IAnswer
{
    readonly string name;
    readonly Func<T> usual;
    readonly PerGame<Func<T>> source;

    /// <param name="meaning">For the help: what it chooses and, after a semicolon, its default.</param>
    public Answer(string name, string meaning, Func<T> usual)
    {
        this.name = name;
        Meaning = meaning;
        this.usual = usual;
        source = new PerGame<Func<T>>(FirstSource);
    }

    public string Argument => "--" + name;

    public string Form => (Nullable.GetUnderlyingType(typeof(T)) ?? typeof(T)) switch
    {
        { IsEnum: true } => "CHOICE",
        var type when type == typeof(bool) => "[BOOL]",
        { IsPrimitive: true } => "NUMBER",
        _ => "TEXT",
    };

    public string Meaning { get; }

    public T Value
    {
        get => source.Value();
        set => source.Value = () => value;
    }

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
            RunningGame.Current.Journal.Error($"{Argument} cannot be \"{text}\".");
            return usual;
        }
    }

    static T Read(string text)
    {
        if (text is "" && (typeof(T) == typeof(bool) || typeof(T) == typeof(bool?))) text = bool.TrueString;
        return (T)TypeDescriptor.GetConverter(typeof(T)).ConvertFromInvariantString(text)!;
    }
}
