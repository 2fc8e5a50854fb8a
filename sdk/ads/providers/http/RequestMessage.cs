namespace Kestrune.Ads.Http;

/// <summary>What can be sent to a server of the ads.</summary>
public abstract class RequestMessage;
