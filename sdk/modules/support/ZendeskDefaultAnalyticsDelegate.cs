namespace KestRune.Zendesk;

/// <summary>Reports the support desk's screens for a game that does not do it itself.</summary>
public sealed class ZendeskDefaultAnalyticsDelegate : IZendeskAnalyticsDelegate
{
    public void LogOpenHelpCenter() => Report("FAQ", "Settings");

    public void LogOpenSupport() => Report("support", "Settings");

    public void LogSendMessageToSupport() => Report("support_send", "ZenDesk");

    static void Report(string element, string screen) =>
        SDKCore.Analytics.LogEvent("Screen_Interaction", "screen_element", element, gameType: null, screen);
}
