using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Shows a control as the style paints it, and fades from one state to the next.</summary>
public sealed class ControlSkin : Graphic, ISized, IShowsText
{
    ControlFace face;
    ControlFace faceBefore;
    [StartsFresh]
    PaintedControl? now;
    [StartsFresh]
    PaintedControl? before;
    PaintedSize size;
    TimeSpan fadeStart;
    float fadeSeconds;

    ControlFace measuredFace;
    float measuredHeight = -1;
    float measuredWidth;

    public ControlSkin(ControlLook look, ControlFace face = default)
    {
        Look = look;
        this.face = face;
    }

    public ControlLook Look { get; set; }

    public ControlFace Face
    {
        get => face;
        set
        {
            face = value;

            // While one state fades into another, both show what is new.
            faceBefore = value with { State = faceBefore.State };
        }
    }

    [AllowNull]
    public string Text
    {
        get => face.Text ?? "";
        set => Face = face with { Text = value };
    }

    /// <summary>The width that the control needs for what it shows, or 0 when it takes any.</summary>
    public float PreferredWidth
    {
        get
        {
            if (Look.Width == null) return 0;
            var height = Place.Size.Y;
            var asked = face with { State = ControlState.Normal };
            if (height == measuredHeight && asked == measuredFace) return measuredWidth;
            (measuredHeight, measuredFace) = (height, asked);
            return measuredWidth = MathF.Ceiling(Look.Width(height, face));
        }
    }

    Room ISized.Width => Look.Width == null ? Room.Unsaid : new(0, PreferredWidth, 0);

    Room ISized.Height => Room.Unsaid;

    protected internal override float Reach => Look.Reach;

    bool IsGlass => Look.Glass && face is { OnTable: true, State: not ControlState.Disabled };

    public void ShowState(SelectionState state, bool instant)
    {
        var shown = state switch
        {
            SelectionState.Highlighted => ControlState.Hovered,
            SelectionState.Pressed => ControlState.Pressed,
            SelectionState.Disabled => ControlState.Disabled,
            _ => ControlState.Normal,
        };
        ShowState(shown, instant);
    }

    public void ShowState(ControlState state, bool instant)
    {
        if (face.State == state) return;
        var style = Game.Style;
        fadeSeconds = instant ? 0 : state switch
        {
            ControlState.Pressed => style.PressFades,
            _ when face.State == ControlState.Pressed => style.ReleaseFades,
            _ => style.HoverFades,
        };
        fadeStart = Game.Clock.SinceStart;
        (now, before) = (before, now);
        faceBefore = face;
        face = face with { State = state };
    }

    protected internal override void Draw(FlatDrawing drawing)
    {
        if (IsGlass)
        {
            var radius = Game.Style.PanelCorner(Place.Size.Y);
            drawing.Add(drawing.Start with { Kind = FlatKind.Glass, Area = Place.Rect, Radius = radius, SideFade = Look.SideFade });
        }

        var unit = size.Next(drawing);
        var done = fadeSeconds > 0 ? (float)(Game.Clock.SinceStart - fadeStart).TotalSeconds / fadeSeconds : 1;
        if (done >= 1 || before == null)
        {
            fadeSeconds = 0;
            Add(drawing, now ??= new(Name), face, unit, 1);
            return;
        }

        // Drawn over each other, both pictures let through too much of what is behind them; a stronger first one makes up for that.
        var cover = face.OnTable ? 0.55f : 1;
        Add(drawing, before, faceBefore, unit, (1 - done) / (1 - (done * cover)));
        Add(drawing, now ??= new(Name), face, unit, done);
    }

    void Add(FlatDrawing drawing, PaintedControl picture, in ControlFace shown, float unit, float strength)
    {
        var area = Place.Rect;
        var texture = picture.Show(Look, area.Width, area.Height, unit, shown);
        drawing.AddPainted(texture, unit, area, -picture.Margin, -picture.Margin, drawing.Start.Tint * strength);
    }
}
