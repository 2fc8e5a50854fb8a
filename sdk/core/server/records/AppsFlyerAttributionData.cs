namespace KestRune.GameServer;

/// <summary>Which advertisement brought the player, according to AppsFlyer.</summary>
public sealed class AppsFlyerAttributionData : ServiceAttributionData;
