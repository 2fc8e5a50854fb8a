namespace KestRune.LiveOps;

/// <summary>Intercepts the purchase of an offer within a sequence, so that the creative sees it as a purchase of the sequence.</summary>
public sealed class OfferBoughtLayoutInteractivity : ILayoutInteractivity
{
    public event EventHandler? OnOfferBought;

    public void Interact(string name, ElementTypeManifest kind)
    {
        if (kind == ElementTypeManifest.OfferContainer) OnOfferBought?.Invoke(this, EventArgs.Empty);
    }
}
