/*
 * Keeps a number between two ends and maps the pointer's horizontal place onto it. Presses and
 * drags go through Follow to NormalizedValue; that, like code assigning Value, leads to Set, which
 * rounds, limits, stores, redraws and notifies. Give the ends before the value: 5 assigned while
 * the range is still 0 to 1 is cut to 1.
 */
using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>Chooses a number between two others by dragging.</summary>
public class Slider : Selectable, IPointerDrag
{
    float min;
    float max = 1;
    float value;
    bool wholeNumbers;

    /// <summary>Raised for every change, whether the player or the game made it.</summary>
    public event Action<float>? Changed;

    public float Min
    {
        get => min;
        set
        {
            min = value;
            Set(this.value, notify: false);
        }
    }

    public float Max
    {
        get => max;
        set
        {
            max = value;
            Set(this.value, notify: false);
        }
    }

    public bool WholeNumbers
    {
        get => wholeNumbers;
        set
        {
            wholeNumbers = value;
            Set(this.value, notify: false);
        }
    }

    public float Value
    {
        get => value;
        set => Set(value, notify: true);
    }

    /// <summary>Where the value lies between both ends, 0 to 1.</summary>
    public float NormalizedValue
    {
        get => max > min ? (value - min) / (max - min) : 0;
        set => Value = min + ((max - min) * Math.Clamp(value, 0, 1));
    }

    public void SetValueWithoutNotify(float newValue) => Set(newValue, notify: false);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Follow(pointer);
    }

    public bool WantsDrag(Vector2 moved) => Usable;

    public void OnDragStart(PointerEvent pointer) => Follow(pointer);

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    public void OnDragEnd(PointerEvent pointer)
    {
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Set draws only after a change, so a slider still at its first value gets its face here.
        Show();
    }

    void Follow(PointerEvent pointer)
    {
        if (!Usable) return;
        var area = Object.Place().Rect;
        // The rectangle need not start at 0: with area.X at -100 and a width of 200, a pointer at
        // 50 gives 0.75. The lower bound of 1 avoids dividing by a zero width.
        NormalizedValue = (Object.Place().FromWindow(pointer.Place).X - area.X) / Math.Max(1, area.Width);
    }

    void Set(float wanted, bool notify)
    {
        // Rounding precedes limiting, so an end that is not whole can still be the result. The
        // inner Math.Max keeps Math.Clamp from throwing while min exceeds max; the value is then
        // min.
        var limited = Math.Clamp(wholeNumbers ? MathF.Round(wanted) : wanted, min, Math.Max(min, max));
        if (limited == value) return;
        value = limited;
        Show();
        if (notify) Changed?.Invoke(value);
    }

    void Show()
    {
        if (!Skin.Exists()) return;
        var words = wholeNumbers ? value.ToString("0", CultureInfo.InvariantCulture) : null;
        Skin.Face = Skin.Face with { Value = NormalizedValue, Text = words };
    }
}
