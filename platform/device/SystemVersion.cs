namespace Platform;

/// <summary>
/// The version of the system's programming interface. The game's servers know one kind of system only, so a desktop counts
/// as a recent one of that kind.
/// </summary>
public static class SystemVersion
{
    public static readonly Answer<int> ApiLevel = new("api_level", "the version of the phone's system; 34", () => 34);
}
