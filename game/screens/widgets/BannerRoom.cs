/*
 * Compares on each update whether a banner stands at this edge with what was last applied, and
 * rewrites the paddings of the component added in AddNeeded only when that changes.
 */
using Engine;
using KestRune.UI;
using Kestrune.Ads;

namespace Blackjack;

/// <summary>Moves an element away from one edge of the window for as long as a banner stands there.</summary>
public sealed class BannerRoom(BannerPosition edge) : Component
{
    const float SmallBanner = 50;
    const float BigBanner = 90;

    readonly BannerPosition edge = edge;
    bool kept;

    protected override void AddNeeded() => Object.Add(new UIPaddingInPixels
    {
        mode = edge == BannerPosition.Top ? UIPaddingInPixels.Mode.TopPadding : UIPaddingInPixels.Mode.BottomPadding,
    });

    protected override void OnUpdate()
    {
        // Without an ad manager or a visible banner this is false. A position other than Top
        // counts as the bottom.
        var needed = AdManager.Instance is { IsShowingBanner: true } ads
            && (ads.BannerController.BannerPosition == BannerPosition.Top) == (edge == BannerPosition.Top);
        if (needed == kept) return;
        kept = needed;
        var padding = Get<UIPaddingInPixels>()!;
        (padding.smallBannerPadding, padding.bigBannerPadding) = needed ? (SmallBanner, BigBanner) : (0, 0);
        padding.UpdatePadding();
    }
}
