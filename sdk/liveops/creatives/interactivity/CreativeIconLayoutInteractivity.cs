/*
 * Matches the icon to its lasting creative by id, so the icon's model must carry the id of the
 * whole. Without a list or a match, the press does nothing.
 */
using KestRune.LiveOps.CreativeContainers;

namespace KestRune.LiveOps;

/// <summary>Lets a pressed icon ask for its popup.</summary>
public sealed class CreativeIconLayoutInteractivity(LastingCreativeContainer lastingCreativeContainer, CreativeModel creativeModel)
    : ILayoutInteractivity
{
    public void Interact(string name, ElementTypeManifest kind)
    {
        if (kind != ElementTypeManifest.CreativeIconButton) return;
        lastingCreativeContainer.LastingCreatives?.Find(lasting => (int)lasting.Id == creativeModel.Id)?.TriggerIconClick();
    }
}
