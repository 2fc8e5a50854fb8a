/*
 * Shifts an edge or the height of an element by the size of a banner, converted from points to
 * canvas units. Each screen change runs UpdatePadding, which takes the previous offset back and
 * then applies and remembers a new one. A new banner type raises no screen change, so it needs its
 * own call to UpdatePadding.
 */
using System.Numerics;
using Engine;
using KestRune.TechArt;
using Kestrune.Ads;

namespace KestRune.UI;

/// <summary>Keeps room for a banner at one edge of its element.</summary>
public sealed class UIPaddingInPixels : FollowsScreen
{
    const float PlainDensity = 160;
    const float PlainBannerWidth = 320;

    /// <summary>In points, 160 to the inch.</summary>
    public float smallBannerPadding;

    public float bigBannerPadding;

    /// <summary>The small banner grows with the width of the screen.</summary>
    public bool adjustForAdaptiveBanners;

    public Mode mode;

    /// <summary>
    /// What UpdatePadding must undo next time, in canvas units. It is undone by the current mode,
    /// so mode must not change in between.
    /// </summary>
    Vector2 previousUiOffset;

    public enum Mode
    {
        None = 0,
        TopPadding = 1,
        LeftPadding = 2,
        BottomPadding = 3,
        RightPadding = 4,
        Height = 5,
    }

    static float PixelsPerPoint => KRNScreen.dpi / PlainDensity;

    public void UpdatePadding()
    {
        DoApplyPadding(-previousUiOffset.X, -previousUiOffset.Y);
        previousUiOffset = ApplyPadding();
    }

    public float GetPadding()
    {
        if (TechArtProxy.Instance?.AdManager.GetBannerType() == BannerType.BigBanner) return bigBannerPadding;
        // At 320 dpi a point is 2 pixels, so a screen 1280 pixels wide has 640 points and doubles
        // the small padding.
        return adjustForAdaptiveBanners ? smallBannerPadding * (Game.Screen.Size.X / PixelsPerPoint / PlainBannerWidth) : smallBannerPadding;
    }

    public Vector2 ApplyPadding()
    {
        var upright = mode is Mode.TopPadding or Mode.BottomPadding or Mode.Height;
        // The padding as a share of the screen: 50 points at 2 pixels each on a height of 2000
        // give 0.05, which is 50 units of a canvas 1000 high.
        var part = GetPadding() * PixelsPerPoint / (upright ? Game.Screen.Size.Y : Game.Screen.Size.X);
        var offset = Object.GetAbove<Canvas>()!.Root.Size * part;
        DoApplyPadding(offset.X, offset.Y);
        return offset;
    }

    protected override void OnScreenChanged() => UpdatePadding();

    void DoApplyPadding(float x, float y)
    {
        var place = Object.Place();
        switch (mode)
        {
            case Mode.TopPadding: place.OffsetMax -= new Vector2(0, y); break;
            case Mode.LeftPadding: place.OffsetMin += new Vector2(x, 0); break;
            case Mode.BottomPadding: place.OffsetMin += new Vector2(0, y); break;
            case Mode.RightPadding: place.OffsetMax -= new Vector2(x, 0); break;
            case Mode.Height: place.SizeDelta += new Vector2(0, y); break;
        }
    }
}
