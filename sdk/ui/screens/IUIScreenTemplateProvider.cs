using Engine;

namespace KestRune.UI;

/// <summary>Finds the template for a type of screen.</summary>
public interface IUIScreenTemplateProvider
{
    SceneObject? GetTemplateFor<TScreen, TIntent>(TIntent? intent)
        where TScreen : UIScreen<TIntent>
        where TIntent : class;
}
