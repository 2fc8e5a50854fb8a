using Newtonsoft.Json;

namespace KestRune.Network;

/// <summary>The base of what is sent to a server.</summary>
public abstract class RequestMessage
{
    [JsonIgnore]
    public virtual bool Signed => false;
}
