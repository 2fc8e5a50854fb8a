using Engine;

namespace KestRune.UI;

/// <summary>Screen templates that several factories share.</summary>
public sealed class UIScreenFactoryTemplatesContainer
{
    public List<SceneObject> ScreenTemplates { get; } = [];
}
