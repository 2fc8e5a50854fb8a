namespace KestRune;

/// <summary>Lines with a prefix in common that can be switched off together.</summary>
public sealed class LogGroup(string name)
{
    readonly PrefixLogger prefixLogger = new() { Prefix = "" };

    public string Name { get; } = name;

    public bool Enabled { get; set; } = true;

    public string? Prefix
    {
        get => prefixLogger.Prefix;
        set => prefixLogger.Prefix = value;
    }

    public ILogger? Error => GetLogger(Logs.Error);

    public ILogger? Warning => GetLogger(Logs.Warning);

    public ILogger? Info => GetLogger(Logs.Info);

    public ILogger? Verbose => GetLogger(Logs.Verbose);

    /// <summary>The group has one logger, which writes at the level that was asked for last: use it at once.</summary>
    public ILogger? GetLogger(ILogger? logger)
    {
        if (logger == null || !Enabled) return null;
        prefixLogger.Logger = logger;
        return prefixLogger;
    }
}
