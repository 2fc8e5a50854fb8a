using Engine;

namespace KestRune.LiveOps;

/// <summary>A popup that has arrived and can be shown. Its owner has to close it in the end, whether it was shown or not.</summary>
[Documentation(DocumentationSection.Creative)]
public sealed class Creative(
    CreativeModel model,
    ILiveOpsFile liveOpsFile,
    ILiveOpsProcessDelegate liveOpsProcessDelegate,
    ILiveOpsLogger logger,
    ILayoutInteractivity layoutInteractivity,
    ITime time,
    ICreativeInstantiateTemplateFactory instantiateTemplateFactory)
{
    LiveOpsPopupComponent? popupComponent;
    int closings;

    public event EventHandler? Displayed;

    public event EventHandler? Closed;

    public CreativeModel Model => model;

    public ILiveOpsFile LiveOpsFile => liveOpsFile;

    public int Id => model.Id;

    public uint VariantId => model.VariantId;

    public string? ConfigRef => model.ConfigRef;

    public ManifestCreativeType CreativeType => model.CreativeType;

    public string[]? StoreProductIds => model.StoreProductIds;

    /// <summary>The offers in its layout, except those of a sequence.</summary>
    public OfferContainerLayoutValue[] GetOffers() => [.. model.Elements<OfferContainerLayoutValue>().Select(element => element.Value)];

    /// <summary>The filled popup, for the game to put on a canvas; null when it cannot be made, or the creative was closed meanwhile.</summary>
    public async Task<LiveOpsPopupComponent?> ShowPopupAsync()
    {
        var closingsBefore = closings;
        try
        {
            var template = await (liveOpsFile.LoadAsync(model.InternalName) ?? throw new InvalidOperationException("Its file is in use."));
            return closings == closingsBefore ? Show(template) : null;
        }
        catch (OperationCanceledException) when (closings != closingsBefore)
        {
            return null;
        }
        catch (Exception error)
        {
            logger.LogError($"[KRNLiveOps] Failed to instantiate popup \"{model.InternalName}\"");
            RunningGame.Current.Journal.Exception(error);

            // Half filled, it would cover the game with no way to close it.
            if (popupComponent.Exists()) popupComponent.Object.Active = false;
            return null;
        }
    }

    public void Close()
    {
        closings++;
        DestroyPopup();

        // Raise this first, so that the container drops the creative: a shared file stays loaded while any container holds a creative with
        // it.
        Closed?.Invoke(this, EventArgs.Empty);
        if (liveOpsFile.Loaded) liveOpsFile.Unload();
    }

    LiveOpsPopupComponent Show(LiveOpsPopupComponent? template)
    {
        DestroyPopup();
        var popup = popupComponent = template.Exists() ? instantiateTemplateFactory.InstantiateTemplate(template.Object) : null;
        if (!popup.Exists()) throw new InvalidOperationException($"The template has no {nameof(LiveOpsPopupComponent)}.");

        popup.Show(model, layoutInteractivity, liveOpsProcessDelegate, logger, time);
        popup.Closed += OnPopupClosed;
        Displayed?.Invoke(this, EventArgs.Empty);
        return popup;
    }

    void DestroyPopup()
    {
        (var popup, popupComponent) = (popupComponent, null);
        if (!popup.Exists()) return;
        popup.Closed -= OnPopupClosed;
        popup.Object.Active = false;
        popup.Object.Destroy();
    }

    void OnPopupClosed(object? sender, EventArgs args) => Close();
}
