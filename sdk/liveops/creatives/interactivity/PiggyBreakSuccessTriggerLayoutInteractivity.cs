/*
 * Sends the creative's id when a PiggyOfferContainer is used and ignores other kinds. It remembers
 * nothing, so each further use sends another trigger; the element's name goes only to the log.
 */
namespace KestRune.LiveOps;

/// <summary>Tells the server that the player broke a piggy bank.</summary>
public sealed class PiggyBreakSuccessTriggerLayoutInteractivity(CreativeModel creativeModel, ITriggersFacade triggersFacade, ILiveOpsLogger logger)
    : ILayoutInteractivity
{
    public void Interact(string name, ElementTypeManifest kind)
    {
        if (kind != ElementTypeManifest.PiggyOfferContainer) return;
        triggersFacade.SendTrigger(new PiggyBreakSuccessTrigger(creativeModel.Id));
        logger.Log($"[KRNLiveOps][LayoutInteractivity][PiggyBank] Piggy bank {name} break success interacted.");
    }
}
