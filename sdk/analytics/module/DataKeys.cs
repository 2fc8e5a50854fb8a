using System.Collections.Immutable;

namespace Kestrune.Analytics;

/// <summary>The keys of <see cref="AnalyticsEvent.Data"/>.</summary>
public static class DataKeys
{
    public const string ScreenName = "screen_name";
    public const string ArgumentType = "argument_type";
    public const string ArgumentValue = "argument_value";
    public const string GameType = "game_type";
    public const string Subgame = "subgame";

    public const string AppVersion = "app_version";
    public const string CreatedAt = "created_at";
    public const string Offline = "offline";
    public const string SessionNumber = "session_number";

    /// <summary>Those that the sender fills in; the module adds the others.</summary>
    public static readonly ImmutableArray<string> Context = [ScreenName, ArgumentType, ArgumentValue, GameType, Subgame];
}
