namespace KestRune.GameServer;

public sealed class AdjustAttributionData : ServiceAttributionData;
