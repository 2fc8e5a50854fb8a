using KestRune.GameServer;
using Newtonsoft.Json;

namespace KestRune.Rewards;

[JsonObject(MemberSerialization.OptIn)]
public sealed class UnconsumedRequest : GameServerRequest;
