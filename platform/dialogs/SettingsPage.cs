using Engine;

namespace Platform;

/// <summary>The system's page about this game, where a player may allow again what was forbidden once.</summary>
public static class SettingsPage
{
    static readonly PerGame<Action?> show = new((Action?)null);

    /// <summary>Brings the page before the player.</summary>
    public static Action? Show
    {
        get => show.Value;
        set => show.Value = value;
    }

    public static void Open()
    {
        if (Show == null) throw new InvalidOperationException("Nothing shows the system's settings: set SettingsPage.Show.");
        Show();
    }
}
