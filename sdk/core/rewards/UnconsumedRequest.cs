using KestRune.GameServer;
using Newtonsoft.Json;

namespace KestRune.Rewards;

/// <summary>Asks the game server for the rewards that the game has not taken yet.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class UnconsumedRequest : GameServerRequest;
