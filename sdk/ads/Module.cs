using Engine;
using Kestrune.Ads.Proxy;

namespace Kestrune.Ads;

/// <summary>Makes the default ad manager, for a game that does not make its own.</summary>
public static class Module
{
    static readonly PerGame<IAdManager?> ads = new(() => null);

    public static IAdManager Ads
    {
        get => ads.Value ??= new AdManager(new PlatformProxy());
        set => ads.Value = value;
    }
}
