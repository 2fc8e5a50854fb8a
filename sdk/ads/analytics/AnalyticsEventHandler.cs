namespace Kestrune.Ads;

/// <summary>Hears of an analytics event, whichever pipeline it went through.</summary>
public delegate void AnalyticsEventHandler(string name, string? argumentType, string? argumentValue, Dictionary<string, object?>? payload);
