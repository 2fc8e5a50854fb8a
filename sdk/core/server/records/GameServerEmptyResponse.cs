using Newtonsoft.Json;

namespace KestRune.GameServer;

[JsonObject(MemberSerialization.OptIn)]
public sealed class GameServerEmptyResponse;
