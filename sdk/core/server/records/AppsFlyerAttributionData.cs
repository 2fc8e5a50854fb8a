namespace KestRune.GameServer;

public sealed class AppsFlyerAttributionData : ServiceAttributionData;
