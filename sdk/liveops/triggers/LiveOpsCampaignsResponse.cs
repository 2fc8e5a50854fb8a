namespace KestRune.LiveOps;

/// <summary>What the server answers to triggers.</summary>
public sealed class LiveOpsCampaignsResponse;
