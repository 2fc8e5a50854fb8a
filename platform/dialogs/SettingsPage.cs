using Engine;

namespace Platform;

/// <summary>The system's page about this game: here a player allows notifications again after having forbidden them.</summary>
public sealed class SettingsPage : Component
{
    public static void Open()
    {
        var game = RunningGame.Current;
        if (game.Scenes.FindFirst<SettingsPage>().Exists()) return;
        game.Scenes.First.Add(SettingsPageTemplate.Build(game.Style, NotificationPermission.IsGiven));
    }

    protected override void OnCreated()
    {
        Object.Find("Notifications")!.Get<Toggle>()!.Changed += allowed => NotificationPermission.IsGiven = allowed;
        Object.Find("Close")!.Get<Button>()!.Clicked += Object.Destroy;
    }
}
