/*
 * Finds the pressed button in the creative by its internal name and passes its link to the
 * invoker.
 */
namespace KestRune.LiveOps;

/// <summary>Hands the link of a pressed button to the game.</summary>
public sealed class AppLinkLayoutInteractivity(CreativeModel creativeModel, ILiveOpsLogger logger, IAppLinkInvoker appLinkInvoker)
    : ILayoutInteractivity
{
    public void Interact(string name, ElementTypeManifest kind)
    {
        if (kind != ElementTypeManifest.AppLinkButton) return;
        // The last button wins if several share the name. A missing button or a null link is only
        // logged.
        var button = creativeModel.Elements<AppLinkButtonLayoutValue>().LastOrDefault(element => element.InternalName == name);
        if (button?.Value.AppLink is { } link) appLinkInvoker.Invoke(link);
        else logger.LogError($"[KRNLiveOps][AppLink] Error searching app_link into creative for the ap_link button {name}");
    }
}
