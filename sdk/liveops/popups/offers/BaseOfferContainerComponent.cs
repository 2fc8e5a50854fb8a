namespace KestRune.LiveOps;

/// <summary>Shows one aspect of an offer.</summary>
public abstract class BaseOfferContainerComponent : BaseContainerElementComponent<OfferContainerLayoutValue>;
