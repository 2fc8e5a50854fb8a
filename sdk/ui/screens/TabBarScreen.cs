/*
 * Builds its tabs while the screen itself loads and then only switches their objects on and off.
 * OnScreenLoading calls SetupTabs, where a subclass calls PushTab for each tab; SelectTab later
 * changes the visible one by its index in the order of pushing. An override of OnScreenLoading has
 * to call the base, or no tabs are made.
 */
using Engine;

namespace KestRune.UI;

/// <summary>
/// A screen that holds other screens, its tabs, and shows one at a time. Tabs are not on the navigation stack: nothing
/// suspends them, and the back key never reaches them.
/// </summary>
public abstract class TabBarScreen<TIntent> : UIScreen<TIntent>
    where TIntent : class
{
    public Transform content = null!;

    protected readonly List<UIScreenWithoutIntent> tabs = [];

    IUIScreenTemplateProvider? screenTemplateProvider;
    IUIScreenFactory? screenFactory;

    /// <summary>
    /// Falls back to the shared factory. A provider of its own must be set before the screen loads
    /// to have an effect on tabs pushed in SetupTabs.
    /// </summary>
    public IUIScreenTemplateProvider ScreenTemplateProvider
    {
        get => screenTemplateProvider ?? UIScreenFactory.Instance!;
        set => screenTemplateProvider = value;
    }

    public IUIScreenFactory ScreenFactory
    {
        get => screenFactory ?? UIScreenFactory.Instance!;
        set => screenFactory = value;
    }

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        SetupTabs();
    }

    /// <summary>Pushes the tabs.</summary>
    protected virtual void SetupTabs()
    {
    }

    protected TScreen PushTab<TScreen, TTabIntent>(TTabIntent? intent)
        where TScreen : UIScreen<TTabIntent>
        where TTabIntent : class
    {
        var template = ScreenTemplateProvider.GetTemplateFor<TScreen, TTabIntent>(intent)
            ?? throw new InvalidOperationException($"{typeof(TScreen).Name} cannot be a tab: give the screen factory a template for it.");
        template = template.Get<TScreen>()!.ScreenTemplateOverride(intent) ?? template;
        var tab = (TScreen)InstantiateScreen(template, content);
        tabs.Add(tab);
        // Only the first tab pushed starts visible.
        tab.Object.Active = tabs.Count == 1;
        // Comes last, so that the tab has its Navigation and Parent when its loading begins.
        // Hidden tabs get their intent here too and do not wait to be selected.
        tab.SetIntent(intent);
        return tab;
    }

    protected TScreen PushTab<TScreen>()
        where TScreen : UIScreen<EmptyIntent> => PushTab<TScreen, EmptyIntent>(null);

    protected void SelectTab(int index)
    {
        // With three tabs, index 1 shows the second; an index outside the list, such as 3, hides
        // them all.
        for (var i = 0; i < tabs.Count; i++) tabs[i].Object.Active = i == index;
    }

    protected UIScreenWithoutIntent InstantiateScreen(SceneObject template, Transform parent)
    {
        var tab = ScreenFactory.Create(template, parent)
            ?? throw new InvalidOperationException($"The template \"{template.Name}\" has no screen on its root object.");
        // The tab shares the navigation of this screen, so what it pushes opens on the common
        // stack.
        tab.Navigation = Navigation;
        tab.Parent = this;
        return tab;
    }
}
