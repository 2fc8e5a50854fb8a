using Engine;
using Platform;

namespace KestRune.Zendesk;

/// <summary>Opens the support desk, which tells the player where to write.</summary>
public static class ZendeskManager
{
    static readonly PerGame<IZendeskAnalyticsDelegate?> analyticsDelegate = new(() => null);
    static readonly PerGame<ZendeskMain?> instance = new(() => null);

    public static IZendeskAnalyticsDelegate? ZendeskAnalyticsDelegate
    {
        get => analyticsDelegate.Value;
        set => analyticsDelegate.Value = value;
    }

    public static bool IsZendeskOpen => instance.Value.Exists();

    /// <summary>The desk's main object is there when the call returns.</summary>
    public static async void OpenHelpCenter()
    {
        var game = RunningGame.Current;
        var main = instance.Value = new ZendeskMain { InitialisationStatus = ZendeskMain.Status.Initialised };
        game.Scenes.First.Add(new SceneObject("Zendesk", main));
        ZendeskAnalyticsDelegate?.LogOpenHelpCenter();
        await NativePopups.ShowPopup(new Term("Text/Settings_HelpCenter"), SupportConfig.Instance?.SupportEmail ?? "", new Term("Text/Common_Ok"));
        main.Object.Destroy();
    }
}
