namespace Kestrune.Ads;

/// <summary>Receives an analytics event, whichever pipeline it went through.</summary>
public delegate void AnalyticsEventHandler(string name, string? argumentType, string? argumentValue, Dictionary<string, object?>? payload);
