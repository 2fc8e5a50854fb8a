using Engine;

namespace KestRune.UI;

/// <summary>A screen that gets what it shows from a record, its intent.</summary>
public abstract class UIScreen<TIntent> : UIScreenWithoutIntent
    where TIntent : class
{
    /// <summary>Null when the screen was opened without one.</summary>
    protected TIntent Intent { get; private set; } = null!;

    public async void SetIntent(TIntent? intent)
    {
        Intent = intent!;
        OnScreenLoading();
        var load = LoadScreenAsync();
        try
        {
            await load;
        }
        catch (Exception) when (load.IsCanceled)
        {
            return;
        }
        catch (Exception) when (load.IsFaulted)
        {
            if (this.Exists()) OnScreenLoadFailed();
            return;
        }

        // It may have been closed meanwhile.
        if (this.Exists()) OnScreenLoaded();
    }

    /// <summary>Another template for this intent. It is called on the screen in the default template, which never runs.</summary>
    public virtual SceneObject? ScreenTemplateOverride(TIntent? intent) => null;

    protected virtual Task LoadScreenAsync() => Task.CompletedTask;

    /// <summary>Fills the views from the intent.</summary>
    protected virtual void OnScreenLoading()
    {
    }

    protected virtual void OnScreenLoadFailed()
    {
    }

    protected virtual void OnScreenLoaded()
    {
    }
}
