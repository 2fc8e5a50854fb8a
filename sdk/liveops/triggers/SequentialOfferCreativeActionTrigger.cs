/*
 * Keeps the trigger name and arguments that the base constructor has set, and adds where in the
 * chain the purchase was made, so it goes out as a creative action with three more arguments.
 */
namespace KestRune.LiveOps;

/// <summary>The player bought one offer of a chain.</summary>
public sealed class SequentialOfferCreativeActionTrigger : CreativeActionTrigger
{
    public SequentialOfferCreativeActionTrigger(
        int creativeId, string? layoutInternalName, uint purchasedPosition, int purchasedOfferIndex, int purchasedIteration)
        : base(creativeId, layoutInternalName)
    {
        Set("position", purchasedPosition);
        Set("index", purchasedOfferIndex);
        Set("iteration", purchasedIteration);
    }
}
