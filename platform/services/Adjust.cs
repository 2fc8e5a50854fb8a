using Engine;

namespace Platform;

/// <summary>The service that tells which advertisement brought a player.</summary>
public static class Adjust
{
    /// <summary>What every short link stands for; nothing leaves links as they are.</summary>
    public static readonly Answer<string> ResolvedLink = new("resolved_link", () => "");

    /// <summary>The service may call back from a thread of its own.</summary>
    public static readonly Answer<bool> AnswersFromOtherThread = new("adjust_other_thread", () => false);

    public static void ProcessAndResolveDeeplink(AdjustDeeplink deeplink, Action<string> resolved)
    {
        var link = ResolvedLink.Value is { Length: > 0 } chosen ? chosen : deeplink.Link;
        if (AnswersFromOtherThread.Value) RunningGame.Current.Background.Run(() => resolved(link)).Forget();
        else RunningGame.Current.MainThread.Post(() => resolved(link));
    }
}
