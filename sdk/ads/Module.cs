using Engine;
using Kestrune.Ads.Proxy;

namespace Kestrune.Ads;

/// <summary>The ads of a game that brings none of its own.</summary>
public static class Module
{
    static readonly PerGame<IAdManager?> ads = new(() => null);

    public static IAdManager Ads
    {
        get => ads.Value ??= new AdManager(new PlatformProxy());
        set => ads.Value = value;
    }
}
