using Engine;

namespace KestRune.LiveOps;

/// <summary>An offer in a row of them, which stands pale and locked until its turn.</summary>
public sealed class SequentialOfferTile : BaseSequentialOfferComponent
{
    const float Pale = 0.7f;

    public bool Locked => !Group.Interactable;

    CanvasGroup Group => Get<CanvasGroup>() ?? Object.Add<CanvasGroup>();

    public override void EnableOffer() => SetOpen(true);

    public override void DisableOffer() => SetOpen(false);

    void SetOpen(bool open)
    {
        (Group.Interactable, Group.Alpha) = (open, open ? 1 : Pale);

        // A button takes its look from its own flag alone.
        foreach (var button in Object.GetBelow<Button>()) button.Interactable = open;
    }
}
