namespace Kestrune.Ads;

/// <summary>Leaves the banner to the configuration. The game's own wish for a position counts only while there is none.</summary>
public sealed class DefaultBannerController(AdsConfigManager adsConfigManager) : IBannerController
{
    BannerPosition bannerPosition = BannerPosition.Bottom;

    public bool BannerEnabled => adsConfigManager.Config?.EnableBanners ?? true;

    public BannerPosition BannerPosition
    {
        get => adsConfigManager.Config?.BannerPosition ?? bannerPosition;
        set => bannerPosition = value;
    }
}
