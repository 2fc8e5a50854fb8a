namespace Kestrune.Analytics;

/// <summary>Takes the events of the SDK's modules. Sending never throws.</summary>
public interface IAnalytics
{
    /// <summary>Events that are sent before are lost.</summary>
    void Init();

    void SendEvent(AnalyticsEvent analyticsEvent);

    void SendDeepLinkOpenedEvent(string details, string screenName);
}
