using Engine;

namespace KestRune.LiveOps;

/// <summary>An offer in a row of them, which stands pale and locked until its turn.</summary>
public sealed class SequentialOfferTile : BaseSequentialOfferComponent
{
    const float Pale = 0.7f;

    CanvasGroup Group => Get<CanvasGroup>() ?? Object.Add<CanvasGroup>();

    public override void EnableOffer() => (Group.Interactable, Group.Alpha) = (true, 1);

    public override void DisableOffer() => (Group.Interactable, Group.Alpha) = (false, Pale);
}
