/*
 * Tells a tap from a drag by the distance between press and release. OnPointerDown notes the
 * button's place and darkens it, the drag events move it from that place, and OnPointerUp gives
 * back the tint that OnCreated stored.
 */
using System.Numerics;
using Engine;

namespace Kestrune.Ads;

/// <summary>Opens the ads' debug screen, and can be dragged away from what it covers.</summary>
public sealed class DebugScreenOverlayDraggableButton : Component, IPointerDown, IPointerUp, IPointerClick, IPointerDrag
{
    /// <summary>In pixels. A pointer that went further was dragging.</summary>
    const float LongestTap = 5;

    const float Darkened = 0.75f;

    Color originalColor;
    Vector2 pressedPlace;

    Graphic Image => Get<Graphic>()!;

    public void OnPointerDown(PointerEvent pointer)
    {
        pressedPlace = Object.Place().AnchoredPosition;
        // The casts cut the fraction: 255 becomes 191.
        Image.Tint = new((byte)(originalColor.Red * Darkened), (byte)(originalColor.Green * Darkened), (byte)(originalColor.Blue * Darkened));
    }

    public void OnPointerUp(PointerEvent pointer) => Image.Tint = originalColor;

    public void OnPointerClick(PointerEvent pointer)
    {
        // A distance of exactly 5 still opens the screen.
        if (Vector2.Distance(pointer.Place, pointer.PressedAt) <= LongestTap) DebugScreen.Show(AdManager.Instance!);
    }

    public bool WantsDrag(Vector2 moved) => true;

    public void OnDragStart(PointerEvent pointer) => OnDrag(pointer);

    /// <summary>
    /// Counts from the press and not from the last event, so repeated calls do not add up, and the
    /// start and end of a drag can share it. Pixels become canvas units: 100 pixels at 2 per unit
    /// move the button by 50.
    /// </summary>
    public void OnDrag(PointerEvent pointer) =>
        Object.Place().AnchoredPosition = pressedPlace + ((pointer.Place - pointer.PressedAt) / Object.GetAbove<Canvas>()!.PixelsPerUnit);

    public void OnDragEnd(PointerEvent pointer) => OnDrag(pointer);

    protected override void OnCreated() => originalColor = Image.Tint;
}
