/*
 * Shows a single switch that writes straight to NotificationPermission, so a change counts at once
 * and closing has nothing to save. Open adds the page to the first scene unless one is there
 * already, and OnCreated wires the controls and fades it in.
 */
using Engine;

namespace Platform;

/// <summary>The system's page about this game: here a player allows notifications again after having forbidden them.</summary>
public sealed class SettingsPage : SystemWindow
{
    public static void Open()
    {
        var game = RunningGame.Current;
        if (game.Scenes.FindFirst<SettingsPage>().Exists()) return;
        Open(new SettingsPage(), Build(game.Style));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Find("Notifications")!.Get<Toggle>()!.Changed += allowed => NotificationPermission.IsGiven = allowed;
        Object.Find("Close")!.Get<Button>()!.Clicked += Back;
        Come();
    }

    /// <summary>
    /// Serves the Close button and the Escape key alike; the page is destroyed only once its fade
    /// has ended.
    /// </summary>
    protected override void Back() => Leave(then: () =>
    {
        Object.Destroy();
        Game.Lifecycle.ComeToFront();
    });

    static SceneObject Build(Style style) => style.Sheet(
        style.PopupWidth,
        "Text/SystemSettings_Title",
        style.Rows(style.SwitchRow("Notifications", "info", "Text/SystemSettings_Notifications", NotificationPermission.IsGiven)));
}
