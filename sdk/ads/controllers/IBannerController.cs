namespace Kestrune.Ads;

/// <summary>Decides whether there is a banner, and where.</summary>
public interface IBannerController
{
    bool BannerEnabled { get; }

    BannerPosition BannerPosition { get; set; }
}
