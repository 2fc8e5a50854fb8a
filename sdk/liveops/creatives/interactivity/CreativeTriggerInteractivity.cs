namespace KestRune.LiveOps;

/// <summary>Tells the server which element was used.</summary>
public sealed class CreativeTriggerInteractivity(ITriggersFacade triggersFacade, int offerId) : ILayoutInteractivity
{
    public void Interact(string name, ElementTypeManifest kind) => triggersFacade.SendTrigger(new CreativeActionTrigger(offerId, name));
}
