/*
 * Sends a "Screen_Shown" event for a screen or native popup, and nothing when the event is null.
 * The analytics object is fetched at the first event and then kept, so TechArtProxy.Instance must
 * exist by then.
 */
using KestRune.TechArt;
using Kestrune.Analytics;

namespace KestRune.UI;

public partial class NavigationScreen
{
    IAnalytics? analytics;

    protected void LogScreenShown(UIScreenAnalyticsEvent? shown)
    {
        if (shown == null) return;
        analytics ??= TechArtProxy.Instance!.Analytics;
        analytics.SendEvent(new AnalyticsEvent
        {
            Name = "Screen_Shown",
            Categories = ["Global"],
            Data =
            {
                ["argument_type"] = shown.ArgumentType,
                ["argument_value"] = shown.ArgumentValue,
                ["screen_name"] = shown.ScreenName,
                ["game_type"] = shown.GameType,
                ["subgame"] = shown.Subgame,
            },
            Payload = shown.Payload,
        });
    }
}
