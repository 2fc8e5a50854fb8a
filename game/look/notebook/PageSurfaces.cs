using System.Numerics;
using Engine;

namespace Blackjack.Look;

/// <summary>Shows the two pages that lie open, and the leaf that turns between them with its shadow.</summary>
public sealed class PageSurfaces
{
    /// <summary>A mesh cannot change, so the turn is cut into this many steps, each made when it is first seen.</summary>
    const int Steps = 100;

    /// <summary>Keeps the page below from showing through a leaf that has hardly left it.</summary>
    const float Lift = 0.0004f;

    /// <summary>The shadow is flat, so it keeps this far from the spine, where the pages are not.</summary>
    const float Gutter = 0.015f;

    readonly Piece left = new(Leaf.Side(1, front: false), Paper(front: false, lying: true));
    readonly Piece right = new(Leaf.Side(0, front: true), Paper(front: true, lying: true));
    readonly Material front = Paper(front: true, lying: false);
    readonly Material back = Paper(front: false, lying: false);
    readonly Piece shadow = SharedArt.Current.Shadows.OfBox(1, Leaf.Height * 1.35f, 0.4f, new(0, Leaf.Cover - (Lift / 2), 0));
    readonly (Mesh Front, Mesh Back)?[] turning = new (Mesh, Mesh)?[Steps + 1];

    /// <param name="view">The view to add the pages to.</param>
    /// <param name="place">The world matrix of the notebook.</param>
    /// <param name="leftPage">What is on the left page.</param>
    /// <param name="rightPage">What is on the right one.</param>
    /// <param name="strength">How much of that is there yet.</param>
    public void ShowLying(CameraView view, in Matrix4x4 place, Texture? leftPage, Texture? rightPage, float strength = 1)
    {
        (left.Material.Texture, right.Material.Texture) = (leftPage, rightPage);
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

        // The lamp hangs to the left, so the shadow falls to the right of the leaf's edge.
        var edge = sides.Front.Positions[^1];
        var reach = edge.X + (edge.Y * 0.2f);
        var width = MathF.Abs(reach) * 1.25f;
        var middle = new Vector3(MathF.CopySign(Gutter + (width / 2), reach), reach > 0 ? Leaf.RightPile : Leaf.LeftPile, 0);
        var below = Matrix4x4.CreateScale(width + Lift, 1, 1) * Matrix4x4.CreateTranslation(middle);
        view.Add(shadow.Mesh, shadow.Material, below * place, new(Grain.Step(0.016f, 0.05f, edge.Y)), CameraView.WholePicture);
    }

    static Material Paper(bool front, bool lying) => new(NotebookShaders.Paper) { Scenery = lying, Values = { ["spine"] = new(front ? 0 : 1) } };
}
