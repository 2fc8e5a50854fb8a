using Engine;
using Kestrune.Platform.Extra;

namespace KestRune.UI;

/// <summary>Shows short messages that go by themselves. Several may be seen at once.</summary>
public sealed class Tooltip(SceneObject tooltipView) : SceneSingleton<Tooltip>
{
    readonly SceneObject tooltipView = tooltipView;

    public void Show(string message) => tooltipView.Copy(Transform).Get<TooltipView>()!.SetMessage(message);
}
