namespace KestRune.LiveOps;

/// <summary>Something in a template that acts without an element in the layout.</summary>
public interface ILiveOpsPopupBehaviourComponent
{
    void Populate(ILayoutInteractivity layoutInteractivity, ILiveOpsProcessDelegate processDelegate);
}
