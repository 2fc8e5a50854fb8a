/*
 * Shows the MAX banner and builds it anew only when the id, the position or the price floor
 * differs from the banner held. CreateBanner sets the three fields that describe that banner
 * together; while the id is null there is none, and hiding does nothing.
 */
using Platform;

namespace Kestrune.Ads;

public sealed partial class MAXAdProvider
{
    /// <summary>
    /// Floors of 0.5 and 0.50005 count as the same, so a tiny difference does not cost a new
    /// banner.
    /// </summary>
    const float SameFloor = 0.0001f;

    string? currentBannerAdUnit;
    BannerPosition bannerCreatedForPosition;
    float bannerCachedCpmFloor = -1;

    string? BannerID => AdsConfig.MAXSettings?.AndroidBannerId;

    public override void ShowBanner(BannerPosition bannerPosition, float cpmFloor)
    {
        if (!SdkHasStarted || BannerID is not { Length: > 0 } id) return;
        if (id != currentBannerAdUnit || bannerPosition != bannerCreatedForPosition || Math.Abs(bannerCachedCpmFloor - cpmFloor) > SameFloor)
        {
            CreateBanner(id, bannerPosition, cpmFloor);
        }

        sdk.ShowBanner(id);
    }

    public override void HideBanner()
    {
        if (currentBannerAdUnit != null) sdk.HideBanner(currentBannerAdUnit);
    }

    public override BannerType GetBannerType() => MaxSdk.IsTablet() ? BannerType.BigBanner : BannerType.Banner;

    void CreateBanner(string id, BannerPosition position, float cpmFloor)
    {
        // The old banner must go first, since the next line overwrites the id needed to destroy
        // it.
        if (currentBannerAdUnit != null) sdk.DestroyBanner(currentBannerAdUnit);
        (currentBannerAdUnit, bannerCachedCpmFloor, bannerCreatedForPosition) = (id, cpmFloor, position);
        SetFloor(sdk.SetBannerExtraParameter, id, cpmFloor);
        sdk.SetBannerExtraParameter(id, MaxClipsToBoundsKey, "true");
        sdk.CreateBanner(id, position == BannerPosition.Top ? MaxBannerPosition.TopCenter : MaxBannerPosition.BottomCenter);
        amazon.CreateBanner(id, GetBannerType());
    }
}
