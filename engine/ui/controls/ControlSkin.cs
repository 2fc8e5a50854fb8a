using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Shows a control as the style paints it, also on the way from one state to the next.</summary>
public sealed class ControlSkin : Graphic, ISized, IShowsText
{
    ControlState stateBefore;
    [StartsFresh]
    PaintedControl? now;
    [StartsFresh]
    PaintedControl? before;
    ControlState shownNow;
    PaintedSize size;
    TimeSpan fadeStart;
    float fadeSeconds;

    ControlFace measuredFace;
    float measuredHeight = -1;
    float measuredWidth;

    public ControlSkin(ControlLook look, ControlFace face = default)
    {
        Look = look;
        Face = face;
    }

    public ControlLook Look { get; set; }

    public ControlFace Face { get; set; }

    [AllowNull]
    public string Text
    {
        get => Face.Text ?? "";
        set => Face = Face with { Text = value };
    }

    /// <summary>The width that the control needs for what it shows, or 0 when it takes any.</summary>
    public float PreferredWidth
    {
        get
        {
            if (Look.Width == null) return 0;
            var height = Place.Size.Y;
            var asked = Face with { State = ControlState.Normal };
            if (height == measuredHeight && asked == measuredFace) return measuredWidth;
            (measuredHeight, measuredFace) = (height, asked);
            return measuredWidth = MathF.Ceiling(Look.Width(height, Face));
        }
    }

    Room ISized.Width => Look.Width == null ? Room.Unsaid : new(0, PreferredWidth, 0);

    Room ISized.Height => Room.Unsaid;

    protected internal override float Reach => Look.Reach;

    /// <summary>How much of the pressed look lies over that of its state.</summary>
    internal float PressedPart { get; set; }

    /// <summary>How far both have given way to the disabled look.</summary>
    internal float DisabledPart { get; set; }

    internal void ShowState(ControlState state, bool instant)
    {
        if (Face.State == state) return;
        (fadeStart, fadeSeconds) = (Game.Clock.SinceStart, instant ? 0 : Game.Style.StateFades);
        stateBefore = Face.State;
        Face = Face with { State = state };
    }

    protected internal override void Draw(FlatDrawing drawing)
    {
        var (under, over, part) = Mix();
        if (Look.Glass && Face.OnTable && over != ControlState.Disabled)
        {
            var radius = Game.Style.PanelCorner(Place.Size.Y);
            drawing.Add(drawing.Start with { Kind = FlatKind.Glass, Area = Place.Rect, Radius = radius, SideFade = Look.SideFade });
        }

        // The picture that was on top is the one that is needed below.
        if (over != shownNow) (now, before, shownNow) = (before, now, over);
        var unit = size.Next(drawing);
        if (part < 1)
        {
            // Drawn over each other, both pictures let through too much of what is behind them; a stronger first one makes up for that.
            var cover = Face.OnTable ? 0.55f : 1;
            Add(drawing, before ??= new(Name), Face with { State = under }, unit, (1 - part) / (1 - (part * cover)));
        }

        Add(drawing, now ??= new(Name), Face with { State = over }, unit, Math.Min(part, 1));
    }

    /// <summary>The two looks that it stands between, and how much is seen of the upper one.</summary>
    (ControlState Under, ControlState Over, float Part) Mix()
    {
        if (DisabledPart >= 1) return (Face.State, ControlState.Disabled, 1);

        // The disabled look is too faint to cover another, so that one fades above it.
        if (DisabledPart > 0) return (ControlState.Disabled, Face.State, 1 - DisabledPart);
        if (PressedPart > 0) return (Face.State, ControlState.Pressed, PressedPart);
        return (stateBefore, Face.State, fadeSeconds > 0 ? (float)(Game.Clock.SinceStart - fadeStart).TotalSeconds / fadeSeconds : 1);
    }

    void Add(FlatDrawing drawing, PaintedControl picture, in ControlFace shown, float unit, float strength)
    {
        var area = Place.Rect;
        var texture = picture.Show(Look, Look.EvenAcross ? 1 / unit : area.Width, area.Height, unit, shown);
        var tint = drawing.Start.Tint * strength;
        if (Look.EvenAcross) drawing.Add(drawing.Start with { Kind = FlatKind.Picture, Texture = texture, Area = area, Tint = tint });
        else drawing.AddPainted(texture, unit, area, -picture.Margin, -picture.Margin, tint);
    }
}
