using Newtonsoft.Json;

namespace Kestrune.UserDataSnapshot;

/// <summary>The list of a snapshot's files, which lies at its top.</summary>
public sealed class SnapshotManifest
{
    public const string FileName = "snapshot.json";

    /// <summary>Paths below the data folder, with "/" between their parts.</summary>
    [JsonProperty("files")]
    public List<string?>? Files { get; set; }
}
