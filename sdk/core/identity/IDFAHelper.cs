using Engine;
using KestRune;

/// <summary>The advertising id, asked for once and kept. All zeros mean that there is none, or that the player forbade its use.</summary>
public static class IDFAHelper
{
    public const string ZeroIDFA = IDFAPlugin.ZeroIDFA;

    const int LongestWaitSeconds = 10;

    static readonly PerGame<string?> idfa = new(() => null);
    static readonly PerGame<Action?> forceRefreshed = new(() => null);

    /// <summary>The player may have changed the permission, so the id was asked for again.</summary>
    public static event Action? ForceRefreshed
    {
        add => forceRefreshed.Value += value;
        remove => forceRefreshed.Value -= value;
    }

    public static string Get() => idfa.Value ?? ZeroIDFA;

    public static async Task<string> GetAsync()
    {
        if (idfa.Value != null) return idfa.Value;
        if (CommandLineArguments.Get("idfa") is { Length: > 0 } given) return idfa.Value = given;

        IDFAPlugin.RequestIDFA((id, trackingEnabled) => idfa.Value = trackingEnabled ? id : ZeroIDFA);
        for (var waited = 0; waited < LongestWaitSeconds && idfa.Value == null; waited++) await RunningGame.Current.Clock.Delay(1000);
        return Get();
    }

    public static async Task<string> ForceRefresh()
    {
        idfa.Value = null;
        var refreshed = await GetAsync();
        forceRefreshed.Value?.Invoke();
        return refreshed;
    }
}
