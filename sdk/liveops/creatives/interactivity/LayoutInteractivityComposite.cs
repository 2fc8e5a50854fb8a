/*
 * Calls the handlers in the order of the constructor's arguments; an exception in one keeps the
 * later ones from running.
 */
namespace KestRune.LiveOps;

/// <summary>Tells several handlers in order.</summary>
public sealed class LayoutInteractivityComposite(params ILayoutInteractivity[] layoutInteractivities) : ILayoutInteractivity
{
    public void Interact(string name, ElementTypeManifest kind)
    {
        foreach (var interactivity in layoutInteractivities) interactivity.Interact(name, kind);
    }
}
