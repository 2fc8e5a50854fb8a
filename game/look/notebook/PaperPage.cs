using System.Numerics;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>
/// A page, measured in millimetres. The marks that are switched on below it are painted into one picture; only one that moves
/// lies loose on top, so that writing costs no new picture.
/// </summary>
public sealed class PaperPage : Component
{
    internal const float PixelsPerMillimetre = 6;

    Placed[] marks = [];
    Placed[] painted = [];
    bool changed = true;
    bool lent;

    /// <summary>Null before the first <see cref="Refresh"/>.</summary>
    public Texture? Picture { get; private set; }

    /// <summary>Brings the picture up to date.</summary>
    /// <param name="turning">The page bends, so nothing can lie loose on it.</param>
    public void Refresh(bool turning)
    {
        foreach (var placed in marks) changed |= turning && placed.Mark.Loose;
        if (changed) Gather(turning);
    }

    /// <summary>The page as it was last seen, in a picture that later changes leave alone.</summary>
    public Texture? Keep()
    {
        lent = true;
        return marks.Length == painted.Length ? Picture : PictureOf(marks, reused: null);
    }

    public void ShowLooseMarks(CameraView view)
    {
        foreach (var placed in marks) placed.Mark.ShowIfLoose(view);
    }

    internal void Changed() => changed = true;

    void Gather(bool turning)
    {
        changed = false;
        marks = [.. Object.GetBelow<PageMark>(alsoInactive: false).Select(mark => new Placed(mark, mark.Drawing, PlaceOf(mark)))];
        if (Picture != null && (turning ? marks : Settled()).SequenceEqual(painted)) return;

        // Since a new picture is due anyway, it takes in what has come to rest.
        foreach (var placed in marks) placed.Mark.Settle(evenMoving: turning);
        painted = Settled();
        Picture = PictureOf(painted, lent ? null : Picture);
        lent = false;
    }

    Placed[] Settled() => Array.FindAll(marks, static placed => !placed.Mark.Loose);

    Texture PictureOf(Placed[] shown, Texture? reused)
    {
        var (width, height) = ((int)(Leaf.Width * 1000 * PixelsPerMillimetre), (int)(Leaf.Height * 1000 * PixelsPerMillimetre));
        reused?.Repaint(width, height, Paint);
        return reused ?? new(Name, width, height, Paint, TextureUse.Surface);

        void Paint(SKCanvas canvas)
        {
            canvas.Scale(PixelsPerMillimetre);
            foreach (var (_, drawing, place) in shown)
            {
                canvas.Save();
                canvas.Concat(place);
                drawing(canvas);
                canvas.Restore();
            }
        }
    }

    // In the scene y goes up the page, on the canvas down.
    SKMatrix PlaceOf(PageMark mark)
    {
        var place = Matrix4x4.Identity;
        for (var at = mark.Transform; at != Transform; at = at.Parent!)
        {
            place *= Matrix4x4.CreateFromQuaternion(at.LocalRotation) * Matrix4x4.CreateTranslation(at.LocalPosition);
        }
        return new(place.M11, -place.M21, place.M41, -place.M12, place.M22, -place.M42, 0, 0, 1);
    }

    readonly record struct Placed(PageMark Mark, Action<SKCanvas> Drawing, SKMatrix Place);
}
