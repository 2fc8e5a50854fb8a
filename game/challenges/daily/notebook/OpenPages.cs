using Blackjack.Look;
using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>Shows the two pages at which the notebook lies open, and turns a leaf when they change. Only those two can be touched.</summary>
public sealed class OpenPages(IReadOnlyDictionary<Spread, (PaperPage Left, PaperPage Right)> spreads, NotebookSounds sounds) : Visible
{
    public const float TurnTime = 0.7f;

    const float FadeTime = 0.3f;

    readonly PageSurfaces surfaces = new();
    Spread wanted;
    Spread? open;
    NotebookPage? asked;
    NotebookPage? turning;
    (Texture? Left, Texture? Right) before;
    Tween? motion;
    float progress = 1;

    public void OpenAt(Spread spread) => wanted = spread;

    /// <summary>Turns a leaf even if the same pages follow, as from one month to the next.</summary>
    public void TurnLeaf(NotebookPage way) => asked = way;

    // Runs late, so that the turning leaf still shows the page as the player last saw it, whatever was written in this frame.
    protected override void OnLateUpdate()
    {
        if (asked != null || open != wanted) Change();
        var (left, right) = spreads[wanted];
        left.Refresh(turning != null);
        right.Refresh(turning != null);
    }

    protected override void Show(CameraView view)
    {
        if (open == null) return;
        var (left, right) = spreads[open.Value];
        var place = Transform.World;
        switch (turning)
        {
            case NotebookPage.Next:
                surfaces.ShowLying(view, place, before.Left, right.Picture);
                surfaces.ShowTurning(view, place, before.Right, left.Picture, progress);
                break;
            case NotebookPage.Previous:
                surfaces.ShowLying(view, place, left.Picture, before.Right);
                surfaces.ShowTurning(view, place, right.Picture, before.Left, 1 - progress);
                break;
            default:
                surfaces.ShowLying(view, place, left.Picture, right.Picture, strength: progress);
                left.ShowLooseMarks(view);
                right.ShowLooseMarks(view);
                break;
        }
    }

    void Change()
    {
        var next = spreads[wanted];
        if (open is { } last) Leave(spreads[last], asked ?? WayFrom(last));
        (open, asked) = (wanted, null);
        next.Left.Object.Active = next.Right.Object.Active = true;
    }

    /// <summary>The direction of the turn; null between a challenge and its replay page, which share the left page.</summary>
    NotebookPage? WayFrom(Spread last)
    {
        if (last >= Spread.Progress && wanted >= Spread.Progress) return null;
        return wanted > last ? NotebookPage.Next : NotebookPage.Previous;
    }

    void Leave((PaperPage Left, PaperPage Right) last, NotebookPage? way)
    {
        if (way != null)
        {
            before = (last.Left.Keep(), last.Right.Keep());
            sounds.Turn();
        }
        last.Left.Object.Active = last.Left == spreads[wanted].Left;
        last.Right.Object.Active = last.Right == spreads[wanted].Right;

        motion?.Stop();
        (turning, progress) = (way, 0);
        motion = Tweens.Value(this, static () => 0f, 1, way == null ? FadeTime : TurnTime, Ease.Linear, part => progress = part)
            .Then(() => (turning, before) = (null, default));
    }
}
