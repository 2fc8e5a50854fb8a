namespace KestRune.LiveOps;

/// <summary>Catches the purchase of an offer within a sequence, which the creative is to hear of only as the sequence's.</summary>
public sealed class OfferBoughtLayoutInteractivity : ILayoutInteractivity
{
    public event EventHandler? OnOfferBought;

    public void Interact(string name, ElementTypeManifest kind)
    {
        if (kind == ElementTypeManifest.OfferContainer) OnOfferBought?.Invoke(this, EventArgs.Empty);
    }
}
