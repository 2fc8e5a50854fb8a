namespace Engine;

/// <summary>Says how much room its element takes in a layout. A value below 0 leaves that size to the content.</summary>
public sealed class LayoutElement : Component, ISized
{
    public float MinWidth { get; set; } = -1;

    public float MinHeight { get; set; } = -1;

    public float PreferredWidth { get; set; } = -1;

    public float PreferredHeight { get; set; } = -1;

    /// <summary>Its share of the room that is left over.</summary>
    public float FlexibleWidth { get; set; } = -1;

    public float FlexibleHeight { get; set; } = -1;

    /// <summary>Takes the place of the heights above in a tall window.</summary>
    public float TallHeight { get; set; } = -1;

    /// <summary>Takes the place of the preferred width in a tall window.</summary>
    public float TallWidth { get; set; } = -1;

    /// <summary>Layouts leave the element where it is and keep no room for it.</summary>
    public bool IgnoreLayout { get; set; }

    Room ISized.Width => new(MinWidth, TallWidth >= 0 && !Game.Screen.IsWide ? TallWidth : PreferredWidth, FlexibleWidth);

    Room ISized.Height =>
        TallHeight >= 0 && !Game.Screen.IsWide ? new(TallHeight, TallHeight, FlexibleHeight) : new(MinHeight, PreferredHeight, FlexibleHeight);
}
