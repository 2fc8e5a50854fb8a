/*
 * Resolves a deep link without asking any service: it passes on the chosen link or, when that is
 * empty, the opened one.
 */
using Engine;

namespace Platform;

/// <summary>The service that tells which advertisement brought a player.</summary>
public static partial class Adjust
{
    public static readonly Answer<string> ResolvedLink =
        new("resolved_link", "what every short link stands for; the link itself", () => "");

    public static readonly Answer<bool> AnswersFromOtherThread =
        new("adjust_other_thread", "the service calls back from a thread of its own; false", () => false);

    public static void ProcessAndResolveDeeplink(AdjustDeeplink deeplink, Action<string> resolved)
    {
        var link = ResolvedLink.Value is { Length: > 0 } chosen ? chosen : deeplink.Link;
        // The callback is queued rather than called here; with the answer set to true it runs in
        // the background, off the main thread.
        if (AnswersFromOtherThread.Value) RunningGame.Current.Background.Run(() => resolved(link)).Forget();
        else RunningGame.Current.MainThread.Post(() => resolved(link));
    }
}
