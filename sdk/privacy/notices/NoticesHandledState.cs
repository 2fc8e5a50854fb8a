using Newtonsoft.Json;

namespace Kestrune.Notices;

/// <summary>The ids of the notices that the player has seen, in the order of seeing.</summary>
public sealed class NoticesHandledState
{
    [JsonProperty("handled_notice_ids", NullValueHandling = NullValueHandling.Ignore)]
    readonly List<int> ids = [];

    public bool Contains(int id) => ids.Contains(id);

    /// <summary>False when it was there already.</summary>
    public bool Add(int id)
    {
        if (Contains(id)) return false;
        ids.Add(id);
        return true;
    }
}
