using KestRune.GameServer;

namespace KestRune.IAP;

/// <summary>Asks the game server what it sells.</summary>
public sealed class CatalogRequest : GameServerRequest;
