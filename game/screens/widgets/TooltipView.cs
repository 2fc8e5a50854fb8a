using Engine;

namespace KestRune.UI;

/// <summary>One short message of a <see cref="Tooltip"/>.</summary>
public sealed class TooltipView(IShowsText messageLabel) : Component
{
    readonly IShowsText messageLabel = messageLabel;

    public void SetMessage(string message) => messageLabel.Text = message;

    /// <summary>Called at the end of the animation.</summary>
    public void OnAnimationFinished() => Object.Destroy();
}
