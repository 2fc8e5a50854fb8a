using Engine;

namespace Blackjack.Lobby;

/// <summary>Everything that looks different on a locked tile.</summary>
public sealed class TileLock : Component
{
    /// <summary>How much of the tile's words is left while it is locked.</summary>
    public const float Dimmed = 0.7f;

    public required SceneObject lockContainer;
    public required IShowsText unlockLevelLabel;
    public required CanvasGroup colours;
    public required CanvasGroup words;
    public required CanvasGroup play;

    public void Show(bool locked, int unlockLevel)
    {
        lockContainer.Active = locked;
        unlockLevelLabel.Text = Localization.Mask.LobbyTableUnlocksAtLevelMask.With(unlockLevel);
        words.Alpha = locked ? Dimmed : 1;

        // What is covered need not be painted.
        play.Alpha = colours.Alpha = locked ? 0 : 1;
    }
}
