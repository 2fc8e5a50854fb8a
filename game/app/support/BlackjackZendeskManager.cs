/*
 * Opens the help center and then sets its language in two steps on the scene's ZendeskMain: a
 * language name at once, and a locale code after initialisation. First use of Instance runs the
 * constructor, which installs the analytics delegate before anything can be opened through it. A
 * call while the help center is open does nothing.
 */
using Engine;
using KestRune.Zendesk;
using Platform;

namespace Blackjack;

/// <summary>Opens the help center in the player's language.</summary>
public sealed class BlackjackZendeskManager
{
    const int LookAgainAfter = 10;

    static readonly PerGame<BlackjackZendeskManager> instance = new(() => new());

    BlackjackZendeskManager() => ZendeskManager.ZendeskAnalyticsDelegate = new BlackjackZendeskAnalyticsDelegate(BlackjackAnalytics.Instance);

    public static BlackjackZendeskManager Instance => instance.Value;

    public async void OpenHelpCenter()
    {
        if (ZendeskManager.IsZendeskOpen) return;
        ZendeskManager.OpenHelpCenter();
        var game = RunningGame.Current;
        var main = game.Scenes.FindFirst<ZendeskMain>();
        if (!main.Exists()) return;
        main.Locale = BlackjackConfig.SupportedZendeskLanguages.GetValueOrDefault(Localization.CurrentLanguage, "English");
        // The override below is derived from CurrentLocaleCode, so it waits for initialisation and
        // is skipped if that fails or the object goes away.
        while (main.InitialisationStatus != ZendeskMain.Status.Initialised)
        {
            if (!main.Exists() || main.InitialisationStatus == ZendeskMain.Status.Failed) return;
            await game.Clock.Delay(LookAgainAfter);
        }

        // The articles are kept under these two codes.
        main.HelpCenterLocaleOverride = main.CurrentLocaleCode.ToLowerInvariant() switch
        {
            "pt-br" => "pt",
            "en-us" => "en-gb",
            var code => code,
        };
    }
}
