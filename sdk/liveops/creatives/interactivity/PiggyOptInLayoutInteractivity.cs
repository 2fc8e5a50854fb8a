/*
 * The first use of each PiggyBankContainer name sends a trigger, and repeats are only logged.
 */
namespace KestRune.LiveOps;

/// <summary>Tells the server that the player agreed to a piggy bank, once for each button.</summary>
public sealed class PiggyOptInLayoutInteractivity(CreativeModel creativeModel, ITriggersFacade triggersFacade, ILiveOpsLogger logger)
    : ILayoutInteractivity
{
    /// <summary>
    /// Lasts as long as this object; a new handler for the same creative starts empty.
    /// </summary>
    readonly HashSet<string> reported = [];

    public void Interact(string name, ElementTypeManifest kind)
    {
        if (kind != ElementTypeManifest.PiggyBankContainer) return;
        // Add returns false for a known name. The name is kept before the trigger is sent.
        if (!reported.Add(name))
        {
            logger.Log($"[KRNLiveOps][LayoutInteractivity][PiggyBank] Ignore Piggy Bank ({name}) opt_in twice interacted.");
            return;
        }

        logger.Log($"[KRNLiveOps][LayoutInteractivity][PiggyBank] Piggy Bank ({name}) opt_in interacted.");
        triggersFacade.SendTrigger(new PiggyOptInTrigger(creativeModel.Id));
    }
}
