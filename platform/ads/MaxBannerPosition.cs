namespace Platform;

/// <summary>The edge of the window at which the mediation shows a banner.</summary>
public enum MaxBannerPosition
{
    TopCenter = 1,
    BottomCenter = 7,
}
