namespace Engine;

/// <summary>Sizes in design units of a wide window. In a tall one they are multiplied by <see cref="TallZoom"/>.</summary>
public sealed partial class Style
{
    /// <summary>From one control to the next.</summary>
    public float Gap { get; set; } = 16;

    /// <summary>From the controls to the edge of the window.</summary>
    public float Margin { get; set; } = 28;

    public float ButtonHeight { get; set; } = 84;

    public float IconButtonSize { get; set; } = 68;

    /// <summary>Nothing that can be pressed is lower or narrower.</summary>
    public float SmallestTouch { get; set; } = 60;

    public float RowHeight { get; set; } = 80;

    /// <summary>The height of a row in a tall window, where a screen shows more rows.</summary>
    public float TallRowHeight { get; set; } = 69;

    public float FieldHeight { get; set; } = 72;

    public float EntryHeight { get; set; } = 64;

    public float SwitchWidth { get; set; } = 84;

    public float SwitchHeight { get; set; } = 46;

    public float SliderHeight { get; set; } = 60;

    public float TagHeight { get; set; } = 36;

    public float CountdownHeight { get; set; } = 60;

    public float ProgressHeight { get; set; } = 12;

    public float WaitingRingSize { get; set; } = 58;

    public float ToastWidth { get; set; } = 560;

    public float ToastHeight { get; set; } = 80;

    public float PopupWidth { get; set; } = 600;

    /// <summary>No sheet is wider in a tall window, however nearly square that is.</summary>
    public float TallSheetWidth { get; set; } = 634;

    /// <summary>From the edges of a sheet to what stands on it.</summary>
    public float SheetInset { get; set; } = 32;

    public float PopupInset { get; set; } = 40;

    public float SheetCorner { get; set; } = 34;

    public float LargestCorner { get; set; } = 28;

    /// <summary>The corner radius of a panel of this height. A panel is rounder than a control.</summary>
    public float PanelCorner(float height) => height > 150 ? SheetCorner : Corner(height);

    /// <summary>The corner radius of a control of this height.</summary>
    public float Corner(float height) => Math.Min(height * 0.3f, LargestCorner);
}
