namespace KestRune;

/// <summary>Puts a prefix before each line, and passes it on to another logger.</summary>
public sealed class PrefixLogger : ILogger
{
    public string? Prefix { get; set; }

    /// <summary>Where the lines go; without one they are dropped.</summary>
    public ILogger? Logger { get; set; }

    public void Log(string message) => Logger?.Log(Prefix + message);
}
