namespace KestRune.UI;

/// <summary>What is reported when a screen is shown.</summary>
public sealed class UIScreenAnalyticsEvent
{
    public string? Name;
    public string? GameType;
    public string? ScreenName;
    public string? ArgumentType;
    public string? ArgumentValue;
    public string? Subgame;
    public Dictionary<string, object?>? Payload;
}
