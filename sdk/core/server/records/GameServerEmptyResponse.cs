using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>An answer of which only the status matters.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class GameServerEmptyResponse;
