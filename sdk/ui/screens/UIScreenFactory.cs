/*
 * Finds the template whose scene object carries a given screen type, and copies it under a parent
 * to make a running screen. A caller asks GetTemplateFor for the template and hands it to Create.
 * Instance gives the factory that was created last in the current game.
 */
using Engine;

namespace KestRune.UI;

/// <summary>Knows the template of every screen, and makes running screens from them.</summary>
public class UIScreenFactory : Component, IUIScreenTemplateProvider, IUIScreenFactory
{
    static readonly PerGame<UIScreenFactory?> Latest = new(() => null);

    /// <summary>Takes the place of the factory's own list.</summary>
    public UIScreenFactoryTemplatesContainer? ScreenTemplatesContainer;

    /// <summary>Where several fit a screen type, the first one counts.</summary>
    public readonly List<SceneObject> ScreenTemplates = [];

    protected readonly Dictionary<Type, SceneObject?> CachedScreenTemplates = [];

    public static UIScreenFactory? Instance
    {
        get => Latest.Value;
        private set => Latest.Value = value;
    }

    public virtual SceneObject? GetTemplateFor<TScreen, TIntent>(TIntent? intent)
        where TScreen : UIScreen<TIntent>
        where TIntent : class
    {
        if (CachedScreenTemplates.TryGetValue(typeof(TScreen), out var known)) return known;
        var template = GetScreenTemplates().FirstOrDefault(template => template.Exists() && template.Get<TScreen>() != null);
        // A miss is kept as null as well, so the search and the error happen once for a screen
        // type. Templates that are added or exchanged later don't change the answer for a type
        // already asked for.
        CachedScreenTemplates[typeof(TScreen)] = template;
        if (template == null) Game.Journal.Error($"Can't find screen with name '{typeof(TScreen).Name}' in navigation pool.");
        return template;
    }

    public virtual UIScreenWithoutIntent? Create(SceneObject template, Transform parent)
    {
        // The template is checked before it is copied, so a wrong one leaves no stray copy under
        // the parent.
        if (template.Get<UIScreenWithoutIntent>() != null) return template.Copy(parent).Get<UIScreenWithoutIntent>();
        Game.Journal.Error($"Can't get 'UIScreenWithoutIntent' component from template '{template.Name}'");
        return null;
    }

    protected IReadOnlyList<SceneObject> GetScreenTemplates() => ScreenTemplatesContainer?.ScreenTemplates ?? ScreenTemplates;

    protected override void OnCreated() => Instance = this;
}
