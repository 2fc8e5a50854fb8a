using Engine;

namespace KestRune.UI;

public interface IUIScreenTemplateProvider
{
    SceneObject? GetTemplateFor<TScreen, TIntent>(TIntent? intent)
        where TScreen : UIScreen<TIntent>
        where TIntent : class;
}
