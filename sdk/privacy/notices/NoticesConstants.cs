namespace Kestrune.Notices;

/// <summary>The names under which notices come and are kept.</summary>
public static class NoticesConstants
{
    public const string HandledStatePrefsKey = "kestrune_notices_handled_state";
    public const string RemoteConfigKey = "notices";
    public const string UnknownType = "unknown";
}
