namespace Kestrune.Ads;

/// <summary>A refusal of the auction server; nothing of it is read.</summary>
public sealed class BiddingServerErrorResponse;
