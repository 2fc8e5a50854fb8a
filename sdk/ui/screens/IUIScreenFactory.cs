using Engine;

namespace KestRune.UI;

public interface IUIScreenFactory
{
    UIScreenWithoutIntent? Create(SceneObject template, Transform parent);
}
