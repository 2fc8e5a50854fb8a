using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>Builds the template of a screen when the screen is first opened, so that the start waits for none but its own.</summary>
public sealed class PlannedScreens : UIScreenFactory
{
    readonly OrderedDictionary<Type, Func<SceneObject>> plans = [];

    public void Plan<TScreen>(Func<SceneObject> build)
        where TScreen : UIScreenWithoutIntent => plans.Add(typeof(TScreen), build);

    public override SceneObject? GetTemplateFor<TScreen, TIntent>(TIntent? intent)
        where TIntent : class
    {
        Build(typeof(TScreen));
        return base.GetTemplateFor<TScreen, TIntent>(intent);
    }

    /// <summary>Adds the planned screens of this kind to the templates.</summary>
    public void Build(Type kind)
    {
        foreach (var screen in plans.Keys.Where(kind.IsAssignableFrom).ToList())
        {
            ScreenTemplates.Add(plans[screen]().WithSounds());
            plans.Remove(screen);
        }
    }
}
