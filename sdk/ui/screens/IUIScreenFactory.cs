using Engine;

namespace KestRune.UI;

/// <summary>Makes a running screen from a template.</summary>
public interface IUIScreenFactory
{
    UIScreenWithoutIntent? Create(SceneObject template, Transform parent);
}
