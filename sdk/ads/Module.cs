using Engine;

namespace Kestrune.Ads;

/// <summary>The ads of a game that brings none of its own.</summary>
public static class Module
{
    static readonly PerGame<IAdManager> ads = new(() => new NoAds());

    public static IAdManager Ads => ads.Value;
}
