namespace Platform;

/// <summary>An event for the attribution service, which knows it by a token instead of a name.</summary>
public sealed record AdjustEvent(string Token)
{
    public List<(string Key, string Value)> CallbackParameters { get; } = [];

    public (double Amount, string? Currency)? Revenue { get; private set; }

    /// <summary>The service counts events with the same id once.</summary>
    public string? DeduplicationId { get; set; }

    public void AddCallbackParameter(string key, string value) => CallbackParameters.Add((key, value));

    public void SetRevenue(double amount, string? currency) => Revenue = (amount, currency);
}
