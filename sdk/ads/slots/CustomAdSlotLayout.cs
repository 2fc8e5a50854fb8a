/*
 * Turns the entries of a slot's configuration into ad units, with subclasses supplying the entries
 * and the unit for each ad format. Reload compares entries and units pair by pair. If all match,
 * it only hands the new settings to the existing units, which keeps their state; otherwise it
 * destroys them and builds the list again through Add.
 */
namespace Kestrune.Ads;

/// <summary>Makes the units of a configured slot, and makes them anew only when the configuration names others.</summary>
public abstract class CustomAdSlotLayout(AdManager adManager, string name) : IAdSlotLayout
{
    public string Name { get; } = name;

    public List<IAdUnit> AdUnits { get; } = [];

    protected AdManager AdManager { get; } = adManager;

    public void Reload()
    {
        if (GetAdSlotLayoutData()?.Entries() is not { } entries) return;
        if (!ShouldReload(entries))
        {
            foreach (var (unit, entry) in AdUnits.Zip(entries)) UpdateSettings(unit, entry);
            return;
        }

        foreach (var unit in AdUnits) unit.Destroy();
        AdUnits.Clear();
        foreach (var entry in entries) Add(entry);
    }

    /// <summary>Null when no provider has that name.</summary>
    protected abstract IAdUnit? GetAdUnit(string? mediation, string? adUnitId, string? tag, IAdUnitSettings settings);

    protected abstract AdSlotLayoutData? GetAdSlotLayoutData();

    /// <summary>
    /// A null id in the entry counts as an empty one. The kind of floor provider must match too,
    /// because UpdateSettings can refresh a model or a waterfall but not swap one for the other.
    /// </summary>
    static bool Serves(IAdUnit unit, AdUnitDataExtended entry) =>
        unit.Mediation == entry.AdUnit!.Mediation && unit.AdUnitId == (entry.AdUnit.AdUnitId ?? "")
        && (unit.CpmFloorProvider is MLCpmFloorProvider) == (entry.CpmFloor?.ML != null);

    static void UpdateSettings(IAdUnit unit, AdUnitDataExtended entry)
    {
        var model = unit.CpmFloorProvider as MLCpmFloorProvider;
        // ML is not null here: Serves and Add both pair a model with an entry that has it.
        model?.SetMLConfig(entry.CpmFloor!.ML!);
        if ((model?.Fallback ?? unit.CpmFloorProvider) is CustomAdSlotLayoutCpmFloorProvider waterfall) waterfall.Settings = entry.CpmFloor;
        if (unit.Settings is CustomAdUnitSettings settings) settings.AdUnitData = entry;
    }

    /// <summary>
    /// Zip stops at the shorter list, so an added or removed entry at the end would go unnoticed
    /// without the first test.
    /// </summary>
    bool ShouldReload(List<AdUnitDataExtended> entries) => entries.Count != AdUnits.Count || AdUnits.Zip(entries, Serves).Contains(false);

    void Add(AdUnitDataExtended entry)
    {
        var data = entry.AdUnit!;
        if (GetAdUnit(data.Mediation, data.AdUnitId, data.Tag, new CustomAdUnitSettings(entry)) is not { } unit) return;
        unit.AdSlotId = Name;
        var waterfall = new CustomAdSlotLayoutCpmFloorProvider(unit);
        unit.CpmFloorProvider = entry.CpmFloor?.ML == null ? waterfall : new MLCpmFloorProvider(AdManager, unit, waterfall);
        UpdateSettings(unit, entry);
        AdUnits.Add(unit);
    }
}
