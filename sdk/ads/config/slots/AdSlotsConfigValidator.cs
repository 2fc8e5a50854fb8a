/*
 * Walks the slots twice, first for repeated unit ids and then for unknown parents, and adds one
 * error per finding without changing the configuration.
 */
using Kestrune.Validation;

namespace Kestrune.Ads;

/// <summary>Finds ad units that stand in two places, and slots whose parent does not exist.</summary>
sealed class AdSlotsConfigValidator : IValidator<AdSlotsConfig>
{
    public void Validate(AdSlotsConfig instance, ValidationResult result)
    {
        var slots = instance.AdSlots ?? [];
        var firstSlots = new Dictionary<string, string>();
        foreach (var (name, slot) in slots)
        {
            foreach (var entry in slot?.Entries() ?? [])
            {
                // TryAdd succeeds only for the first slot with an id. With "u1" in slots A and
                // then B, B is reported together with A. Units without an id are skipped.
                if (entry.AdUnit!.AdUnitId is not { Length: > 0 } id || firstSlots.TryAdd(id, name)) continue;
                result.AddError($"Adunit \"{id}\" is added to two adslots: \"{name}\" and \"{firstSlots[id]}\"");
            }
        }

        foreach (var (name, slot) in slots)
        {
            if (slot?.Parent is not { Length: > 0 } parent || slots.ContainsKey(parent)) continue;
            result.AddError($"Adslot \"{name}\" has invalid parent \"{parent}\"");
        }
    }
}
