using System.Collections.Specialized;
using System.Web;
using Engine;
using Kestrune.Analytics;
using Kestrune.Deeplinks.Analytics;
using Platform;

namespace Kestrune.Deeplinks;

/// <summary>
/// Passes deep links on to the game: the one that started it, and those that are opened while it runs. Subscribers get the link's query
/// values by name.
/// </summary>
public sealed class Deeplinks
{
    readonly AnalyticsTracker analyticsTracker;
    readonly RunningGame game = RunningGame.Current;
    bool isColdStartProcessed;

    public Deeplinks(IAnalytics analytics)
    {
        analyticsTracker = new AnalyticsTracker(analytics);
        game.Device.AddressArrived += ProcessDeeplink;
    }

    /// <summary>The first subscriber also gets the link that started the game.</summary>
    public event Action<NameValueCollection>? DeepLinkActivated
    {
        add
        {
            WarmDeepLinkActivated += value;
            if (!isColdStartProcessed) ProcessColdStart();
        }

        remove => WarmDeepLinkActivated -= value;
    }

    public event Action<NameValueCollection>? WarmDeepLinkActivated;

    void ProcessColdStart()
    {
        isColdStartProcessed = true;
        if (game.Device.LaunchAddress != "") ProcessDeeplink(game.Device.LaunchAddress);
    }

    void ProcessDeeplink(string url)
    {
        game.Journal.Info($"[RORIDU][Deeplinks] Processing deeplink url {url}");

        // The answer may come on another thread.
        Adjust.ProcessAndResolveDeeplink(new AdjustDeeplink(url), resolved => game.MainThread.Post(() => ResolveDeeplink(resolved)));
    }

    void ResolveDeeplink(string url)
    {
        game.Journal.Info($"[RORIDU][Deeplinks] Short link resolved {url}");
        analyticsTracker.Track(url);

        // On some systems the path of a file passes for an address.
        if (!Uri.TryCreate(url, UriKind.Absolute, out var link) || link.IsFile)
        {
            game.Journal.Warning($"[RORIDU][Deeplinks] Not an address of the game: {url}");
            return;
        }

        WarmDeepLinkActivated?.Invoke(HttpUtility.ParseQueryString(link.Query));
    }
}
