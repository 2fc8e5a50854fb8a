namespace Kestrune.Ads.Fake;

/// <summary>The format that a fake ad stands for.</summary>
public enum AdType
{
    Banner = 0,
    Interstitial = 1,
    RewardedVideo = 2,
}
