namespace KestRune.GameServer;

/// <summary>Which advertisement brought the player, according to Adjust.</summary>
public sealed class AdjustAttributionData : ServiceAttributionData;
