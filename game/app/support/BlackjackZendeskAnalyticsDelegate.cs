/*
 * Forwards three support-desk callbacks to the analytics it is given: both ways in count as
 * interactions under "Settings", a sent message under "ZenDesk", and opening the help center also
 * logs a screen.
 */
using KestRune.Zendesk;

namespace Blackjack;

/// <summary>Reports the support desk's screens like the game's own.</summary>
sealed class BlackjackZendeskAnalyticsDelegate(BlackjackAnalytics analytics) : IZendeskAnalyticsDelegate
{
    public void LogOpenHelpCenter()
    {
        analytics.LogScreenInteraction("zendesk", "Settings");
        analytics.LogScreenShown("ZenDesk");
    }

    public void LogOpenSupport() => analytics.LogScreenInteraction("support", "Settings");

    public void LogSendMessageToSupport() => analytics.LogScreenInteraction("support_send", "ZenDesk");
}
