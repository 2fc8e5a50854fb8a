namespace Kestrune.Ads;

/// <summary>The two sizes of a banner.</summary>
public enum BannerType
{
    Banner = 1,
    BigBanner = 2,
}
