namespace Kestrune.Ads;

public enum BannerType
{
    Banner = 1,
    BigBanner = 2,
}
