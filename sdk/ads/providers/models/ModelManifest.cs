using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>Names a model's file, and says which feature goes into which element of its inputs.</summary>
public sealed class ModelManifest
{
    [JsonProperty("inputs")]
    public Dictionary<string, InputMetadata>? Inputs { get; set; }

    [JsonProperty("model_url")]
    public string? ModelUrl { get; set; }

    public sealed class InputMetadata
    {
        /// <summary>"float" or "float32"; "int", "int32" or "int64", all three filled with 32-bit values.</summary>
        [JsonProperty("type")]
        public string? Type { get; set; }

        [JsonProperty("features")]
        public FeatureMetadata[] Features { get; set; } = [];
    }

    public sealed class FeatureMetadata
    {
        [JsonProperty("name")]
        public string Name { get; set; } = "";

        [JsonProperty("default")]
        public object? Default { get; set; }

        /// <summary>The integer that stands for each text.</summary>
        [JsonProperty("str_mapping")]
        public Dictionary<string, int>? StringRemap { get; set; }
    }
}
