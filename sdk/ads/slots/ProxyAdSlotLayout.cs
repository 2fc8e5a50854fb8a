namespace Kestrune.Ads;

/// <summary>A slot of units that somebody else makes and keeps.</summary>
public sealed class ProxyAdSlotLayout(List<IAdUnit> adUnits, Action? reload = null) : IAdSlotLayout
{
    public List<IAdUnit> AdUnits => adUnits;

    public void Reload() => reload?.Invoke();
}
