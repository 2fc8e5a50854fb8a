/*
 * Adds a fixed padding to one measure of its element while the screen has a safe area at the
 * chosen edge, and subtracts it when that is gone. Each screen change leads through
 * CanvasChangedHandler to UpdateAdjustment, which compares the need with the remembered state and
 * lets DoAdjustment change the layout only on a switch.
 */
using System.Numerics;
using Engine;

namespace KestRune.UI;

/// <summary>Makes room for a notch or a home bar where the screen has one, and takes it back where it has none.</summary>
public class IPhoneXCheck : FollowsScreen
{
    public Mode mode;
    public SafeArea safeArea = SafeArea.Top;

    /// <summary>In units of the layout.</summary>
    public float padding;

    /// <summary>
    /// True while the padding is in the layout. Since taking it back means adding its negative,
    /// padding and mode must stay the same while this is true.
    /// </summary>
    bool adjustmentEnabled;

    public enum Mode
    {
        Position = 0,
        PreferredHeight = 1,
        TopPadding = 2,
        BottomPadding = 3,
        LayoutGroupTopPadding = 4,
        LayoutGroupBottomPadding = 5,
        Height = 6,
        MinHeight = 7,
        Width = 8,
    }

    public enum SafeArea
    {
        Top = 1,
        Bottom = 2,
    }

    public bool NeedToApplyAdjustment()
    {
        switch (safeArea)
        {
            case SafeArea.Top: return ScreenManager.Instance.HasTopSafeArea();
            case SafeArea.Bottom: return ScreenManager.Instance.HasBottomSafeArea();
            // Zero is no member of the enum, but a field can still hold it; it is reported and
            // counts as no safe area.
            case 0: Game.Journal.Error("[IPhoneXCheck] Please update safe area value to either Top or Bottom"); return false;
            default: return false;
        }
    }

    public void CanvasChangedHandler() => UpdateAdjustment(NeedToApplyAdjustment());

    public void UpdateAdjustment(bool newValue)
    {
        // The changes are relative, so a repeated call would add the padding twice: 40 would
        // become 80.
        if (newValue == adjustmentEnabled) return;
        adjustmentEnabled = newValue;
        DoAdjustment(newValue ? padding : -padding);
    }

    /// <summary>Applies all of them, whether the screen needs it or not.</summary>
    public void ForceApply()
    {
        foreach (var check in Game.Scenes.All<IPhoneXCheck>()) check.UpdateAdjustment(true);
    }

    protected virtual void DoAdjustment(float paddingOffset)
    {
        if (Transform is not FlatTransform place) return;
        switch (mode)
        {
            case Mode.Position: place.AnchoredPosition += new Vector2(0, paddingOffset); break;
            case Mode.TopPadding: place.OffsetMax += new Vector2(0, paddingOffset); break;
            case Mode.BottomPadding: place.OffsetMin += new Vector2(0, paddingOffset); break;
            case Mode.Height: place.SizeDelta += new Vector2(0, paddingOffset); break;
            case Mode.Width: place.SizeDelta += new Vector2(paddingOffset, 0); break;
            // Where the element lacks the needed component, the guard fails and nothing changes.
            case Mode.PreferredHeight when Get<LayoutElement>() is { } element: element.PreferredHeight += paddingOffset; break;
            case Mode.MinHeight when Get<LayoutElement>() is { } element: element.MinHeight += paddingOffset; break;
            case Mode.LayoutGroupTopPadding when Get<LayoutGroup>() is { } group:
                // The cast cuts toward zero in both directions, so 10.7 adds 10 and later takes
                // the same 10 away.
                group.Padding = group.Padding with { Top = group.Padding.Top + (int)paddingOffset };
                break;
            case Mode.LayoutGroupBottomPadding when Get<LayoutGroup>() is { } group:
                group.Padding = group.Padding with { Bottom = group.Padding.Bottom + (int)paddingOffset };
                break;
        }
    }

    protected override void OnScreenChanged() => CanvasChangedHandler();
}
