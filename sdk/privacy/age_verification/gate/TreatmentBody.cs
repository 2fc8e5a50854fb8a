using Newtonsoft.Json;

namespace Kestrune.AgeVerification;

/// <summary>The bounds of a treatment as the gate writes them.</summary>
public sealed record TreatmentBody([JsonProperty("from")] int? From, [JsonProperty("to")] int? To);
