using Engine;
using KestRune.UI;

namespace Kestrune.Ads;

/// <summary>Describes one ad unit, and shows its ad when it is pressed.</summary>
public sealed class DebugScreenAdUnitButton : KestruneButton
{
    Action? onClick;

    public DebugScreenAdUnitButton() => Clicked += () => onClick?.Invoke();

    public void InitAsEnabled(string content, Action show)
    {
        Object.Active = true;
        Object.GetBelow<Label>()[0].Text = content;
        onClick = show;
    }

    public void InitAsDisabled() => Object.Active = false;
}
