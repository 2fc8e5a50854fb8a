/*
 * Maps slot names to their layouts and leaves the checks to a shared, stateless validator that
 * reports through the result.
 */
using Kestrune.Validation;
using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>The slots of one format, by name.</summary>
public sealed class AdSlotsConfig : IValidatable
{
    static readonly AdSlotsConfigValidator Validator = new();

    [JsonProperty("adslots")]
    public Dictionary<string, AdSlotLayoutData?>? AdSlots { get; set; }

    public void Validate(ValidationResult result) => Validator.Validate(this, result);
}
