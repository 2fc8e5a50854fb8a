using Engine;

namespace KestRune.LiveOps;

/// <summary>The root of a creative's popup: hands each element below it what the layout says under its name.</summary>
[TechArtistDocumentation(DocumentationSection.TechArtists)]
public sealed class LiveOpsPopupComponent : Component
{
    /// <summary>Raised when the player uses any of the close controls. Subscribe only after <see cref="Show"/>, which finds them.</summary>
    public event EventHandler? Closed
    {
        add
        {
            foreach (var close in CreativeCloseComponents ?? []) close.Closed += value;
        }

        remove
        {
            foreach (var close in CreativeCloseComponents ?? []) close.Closed -= value;
        }
    }

    /// <summary>The kind of creative that the template was made for.</summary>
    public ManifestCreativeType Type { get; init; }

    public ICreativeClose[]? CreativeCloseComponents { get; private set; }

    public static IElementLayout? GetLayoutElement(string internalName, CreativeModel creativeModel) =>
        creativeModel.Layout?.FirstOrDefault(element => element.InternalName == internalName);

    /// <summary>Fills the elements from the layout, except those that are switched off.</summary>
    public void Show(
        CreativeModel creativeModel,
        ILayoutInteractivity layoutInteractivity,
        ILiveOpsProcessDelegate processDelegate,
        ILiveOpsLogger logger,
        ITime time)
    {
        foreach (var component in Object.GetBelow<ILiveOpsPopupElementComponent>(alsoInactive: false))
        {
            var name = component.InternalName;
            if (GetLayoutElement(name, creativeModel) is { } element) component.Populate(element, layoutInteractivity, processDelegate, time);
            else logger.LogError($"[KRNLiveOps][Popup] Can't find layoutElement for component ({name}) in creative ({Name}).");
        }

        PopulateBehaviourComponents(layoutInteractivity, processDelegate);
        CreativeCloseComponents = [.. Object.GetBelow<ICreativeClose>(alsoInactive: false)];
    }

    public void PopulateBehaviourComponents(ILayoutInteractivity layoutInteractivity, ILiveOpsProcessDelegate processDelegate)
    {
        foreach (var behaviour in Object.GetBelow<ILiveOpsPopupBehaviourComponent>(alsoInactive: false))
        {
            behaviour.Populate(layoutInteractivity, processDelegate);
        }
    }

    /// <summary>Describes the elements below the root, those of a container within it.</summary>
    public BaseElementManifest[] GetLayout()
    {
        var layout = new List<BaseElementManifest>();
        HandleContainer(layout, Transform);
        return [.. layout];
    }

    static void HandleContainer(List<BaseElementManifest> list, Transform parent)
    {
        foreach (var child in parent.LivingChildren)
        {
            var manifests = child.Object.Components.OfType<ILiveOpsPopupElementComponent>().Select(each => each.CreateElementManifest()).ToList();
            list.AddRange(manifests);
            HandleContainer(manifests.OfType<ContainerManifest>().LastOrDefault()?.Components ?? list, child);
        }
    }
}
