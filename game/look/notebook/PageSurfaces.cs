using System.Numerics;
using Engine;

namespace Blackjack.Look;

/// <summary>Shows the two pages that lie open, and the leaf that turns between them with its shadow.</summary>
public sealed class PageSurfaces
{
    /// <summary>A mesh cannot change, so the turn is cut into this many, each made when it is first seen.</summary>
    const int Steps = 100;

    /// <summary>Keeps the page below from showing through a leaf that has hardly left it.</summary>
    const float Lift = 0.0004f;

    const string Shade = "shade";

    readonly Piece left = new(Leaf.Side(1, front: false), Paper(front: false));
    readonly Piece right = new(Leaf.Side(0, front: true), Paper(front: true));
    readonly Material front = Paper(front: true);
    readonly Material back = Paper(front: false);
    readonly (Mesh Front, Mesh Back)?[] turning = new (Mesh, Mesh)?[Steps + 1];

    /// <param name="view">Of the camera that looks.</param>
    /// <param name="place">Of the notebook.</param>
    /// <param name="leftPage">What is on the left page.</param>
    /// <param name="rightPage">What is on the right one.</param>
    /// <param name="strength">How much of that is there yet.</param>
    public void ShowLying(CameraView view, in Matrix4x4 place, Texture? leftPage, Texture? rightPage, float strength = 1)
    {
        (left.Material.Texture, right.Material.Texture) = (leftPage, rightPage);
        left.Material.Values[Shade] = right.Material.Values[Shade] = default;
        view.Add(left.Mesh, left.Material, place);
        view.Add(right.Mesh, right.Material, place, new(1, 1, 1, strength), CameraView.WholePicture);
    }

    /// <summary>Adds the leaf over the lying pages; it is on the right at 0 and on the left at 1.</summary>
    public void ShowTurning(CameraView view, in Matrix4x4 place, Texture? frontPage, Texture? backPage, float turned)
    {
        var step = (int)MathF.Round(turned * Steps);
        var sides = turning[step] ??= (Leaf.Side(step / (float)Steps, front: true, Lift), Leaf.Side(step / (float)Steps, front: false, Lift));
        (front.Texture, back.Texture) = (frontPage, backPage);
        view.Add(sides.Front, front, place);
        view.Add(sides.Back, back, place);

        // The lamp hangs to the left, so the shadow lies to the right of the leaf's edge.
        var edge = sides.Front.Positions[^1];
        var (spine, reach) = (place.Translation.X, place.Translation.X + edge.X + (edge.Y * 0.2f));
        var strength = 0.5f * Grain.Step(0.013f, 0.04f, edge.Y);
        left.Material.Values[Shade] = right.Material.Values[Shade] = new(MathF.Min(spine, reach), MathF.Max(spine, reach), strength, 0);
    }

    static Material Paper(bool front) => new(NotebookShaders.Paper) { Values = { ["spine"] = new(front ? 0 : 1), [Shade] = default } };
}
