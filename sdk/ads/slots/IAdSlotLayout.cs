namespace Kestrune.Ads;

/// <summary>The units of one slot, in the order in which they are asked.</summary>
public interface IAdSlotLayout
{
    List<IAdUnit> AdUnits { get; }

    /// <summary>Catches up with the configuration.</summary>
    void Reload();
}
