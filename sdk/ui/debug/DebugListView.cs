using Engine;

namespace KestRune.UI.DebugElements;

/// <summary>The list of rows of a developer screen.</summary>
public sealed class DebugListView(Transform content, SceneObject cellTemplate) : SimpleListView<ElementView, IElementModel>(content, cellTemplate);
