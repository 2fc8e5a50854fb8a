namespace Kestrune.Ads;

/// <summary>What lets a bidder recognise this device in one auction. It does not belong in a log.</summary>
public sealed class BiddingTokenInfo
{
    public required string AdUnit { get; init; }

    public required string? Token { get; init; }
}
