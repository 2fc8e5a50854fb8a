using System.Numerics;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Something printed, written or stamped on a page, around the place of its object.</summary>
public class PageMark : Component
{
    const float AbovePaper = 0.3f;
    const float FallTime = 0.12f;
    const float FallsFrom = 1.6f;

    Material? material;
    Tween? motion;
    float unveiled = 1;
    float fallen = 1;

    /// <param name="size">All that it may draw on while it moves.</param>
    /// <param name="drawing">Must always draw the same: the page's picture may be painted later.</param>
    internal PageMark(Vector2 size, Action<SKCanvas> drawing)
    {
        Size = size;
        Drawing = drawing;
    }

    public Vector2 Size { get; }

    /// <summary>The pencil draws it clockwise around its middle, not from left to right.</summary>
    internal bool Round { get; init; }

    internal Action<SKCanvas> Drawing { get; private set; }

    /// <summary>It lies on top of its page's picture, instead of being a part of it.</summary>
    internal bool Loose { get; private set; }

    /// <summary>Appears bit by bit, as under a pencil.</summary>
    public void Draw(float seconds, Action heard, float after = 0) => Unveil(0, 1, seconds, strokes: 1, heard, after);

    /// <summary>Comes down like a stamp.</summary>
    public void Fall(Action heard, float after = 0) => Move(FallTime, after, part =>
    {
        if (part >= 1 && fallen < 1) heard();
        fallen = part;
    });

    internal void Settle(bool evenMoving)
    {
        if (motion != null && !evenMoving) return;
        motion?.Stop();
        (motion, material, Loose, unveiled, fallen) = (null, null, false, 1, 1);
    }

    internal void ShowIfLoose(CameraView view)
    {
        if (!Loose) return;
        material ??= new(NotebookShaders.Mark, OwnPicture()) { SeeThrough = true };
        var size = Size * float.Lerp(FallsFrom, 1, fallen);
        var place = Matrix4x4.CreateScale(size.X, size.Y, 1) * Matrix4x4.CreateTranslation(0, 0, AbovePaper) * Transform.World;
        view.Add(Mesh.Square, material, place, new(fallen), new(unveiled, Round ? 1 : 0, 0, 0));
    }

    /// <summary>Unveils what lies between two parts of its width, with a sound for each stroke.</summary>
    private protected void Unveil(float from, float to, float seconds, int strokes, Action heard, float after)
    {
        var begun = 0;
        Move(seconds, after, part =>
        {
            unveiled = part < 1 ? float.Lerp(from, to, part) : 1;
            var due = (int)MathF.Ceiling(part * strokes);
            if (due > begun) heard();
            begun = due;
        });
    }

    private protected void Redraw(Action<SKCanvas> drawing)
    {
        (Drawing, material) = (drawing, null);
        TellPage();
    }

    protected override void OnEnabled() => TellPage();

    protected override void OnDisabled()
    {
        Settle(evenMoving: true);
        TellPage();
    }

    void Move(float seconds, float after, Action<float> show)
    {
        Settle(evenMoving: true);
        Loose = true;
        show(0);
        motion = Tweens.Value(this, static () => 0f, 1, seconds, Ease.Linear, show).After(after).Then(() => motion = null);
        TellPage();
    }

    void TellPage() => Object?.GetAbove<PaperPage>()?.Changed();

    Texture OwnPicture()
    {
        var (pixels, drawing) = (Size * PaperPage.PixelsPerMillimetre, Drawing);
        return new(Name, (int)pixels.X, (int)pixels.Y,
            canvas => canvas.At(pixels.X / 2, pixels.Y / 2, () => drawing(canvas), PaperPage.PixelsPerMillimetre), TextureUse.Surface);
    }
}
