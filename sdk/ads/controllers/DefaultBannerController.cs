namespace Kestrune.Ads;

/// <summary>Shows the banner as the configuration says. The position that the game asks for is used only when none is configured.</summary>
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
