using Engine;

namespace KestRune.UI.DebugElements;

public sealed class DebugListView(Transform content, SceneObject cellTemplate) : SimpleListView<ElementView, IElementModel>(content, cellTemplate);
