/*
 * Gives each piggy bank creative one handler for agreeing and one for breaking. They react to
 * different kinds of element, so one use sends at most one trigger.
 */
namespace KestRune.LiveOps;

/// <summary>What the elements of a piggy bank do.</summary>
public sealed class PiggyBankLayoutInteractivityFabric(ITriggersFacade triggersFacade, ILiveOpsLogger logger) : ILayoutInteractivityFabric
{
    public ILayoutInteractivity CreateLayoutInteractivity(CreativeModel model) => new LayoutInteractivityComposite(
        new PiggyOptInLayoutInteractivity(model, triggersFacade, logger),
        new PiggyBreakSuccessTriggerLayoutInteractivity(model, triggersFacade, logger));
}
