namespace KestRune.Zendesk;

/// <summary>Hears what the player does at the support desk.</summary>
public interface IZendeskAnalyticsDelegate
{
    void LogOpenHelpCenter();

    void LogOpenSupport();

    void LogSendMessageToSupport();
}
