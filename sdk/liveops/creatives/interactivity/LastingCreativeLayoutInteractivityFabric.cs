using KestRune.LiveOps.CreativeContainers;

namespace KestRune.LiveOps;

/// <summary>The elements of a lasting creative do what those of an offer do, and its icon opens it.</summary>
public sealed class LastingCreativeLayoutInteractivityFabric(
    LastingCreativeContainer lastingCreativeContainer,
    ILayoutInteractivityFabric offerLayoutInteractivityFabric) : ILayoutInteractivityFabric
{
    public ILayoutInteractivity CreateLayoutInteractivity(CreativeModel model) => new LayoutInteractivityComposite(
        offerLayoutInteractivityFabric.CreateLayoutInteractivity(model),
        new CreativeIconLayoutInteractivity(lastingCreativeContainer, model));
}
