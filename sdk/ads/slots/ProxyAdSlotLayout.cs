namespace Kestrune.Ads;

/// <summary>A slot whose units are made and kept by their provider.</summary>
public sealed class ProxyAdSlotLayout(List<IAdUnit> adUnits, Action? reload = null) : IAdSlotLayout
{
    public List<IAdUnit> AdUnits => adUnits;

    public void Reload() => reload?.Invoke();
}
