/*
 * Leads the player through up to three dialogs: an explainer, a question of the game's own and the
 * system's question. Remote configuration switches each on separately, and ShowSequence runs them
 * in that order. The first two share ShowPopup, and every dialog logs its display and its answer
 * under the same screen name.
 */
using Engine;
using KestRune;

namespace Kestrune.Popups;

/// <summary>Prepares the player for the system's question about tracking, so that it is not answered no by reflex.</summary>
public static class IDFAPopupsHelper
{
    const string ScreenName = "IDFA";

    /// <summary>Each step comes only when it is switched on, and a no ends the sequence.</summary>
    public static async Task ShowSequence(string source)
    {
        // A step that is switched off is passed over and does not count as a no.
        if (ShouldShowExplainerPopup() && !await ShowExplainerPopup(source)) return;
        if (ShouldShowPreEmptivePopup() && !await ShowPreEmptivePopup(source)) return;
        if (ShouldShowNativePopup()) await ShowNativePopup(source);
    }

    public static async Task<bool> ShowExplainerPopup(string source)
    {
        var payload = new Dictionary<string, object?> { ["type"] = "att_explainer_popup" };
        if (ExplainerAcceptsGDPR()) SDK.Analytics.LogEvent("GDPR_View", payload);
        // A null noText gives a dialog with a single button.
        var accepted = await ShowPopup(source, "explainer", Text("title"), Text("body"), Text("button"), noText: null);
        if (accepted && ExplainerAcceptsGDPR())
        {
            SDK.DataRegulations.GDPRConsentStatus = true;
            SDK.Analytics.LogEvent("GDPR_Consent", payload);
        }

        return accepted;

        // For "title" the default term is "Native/explainer_title_1"; a term named by remote
        // configuration wins if it has a text.
        static string Text(string part) => LocalizationHelper.GetLocalizedString(
            $"Native/explainer_{part}_1", SDK.RemoteConfig.GetString($"ios_idfa_explainer_{part}_translation_key"), useDeviceLanguage: false);
    }

    public static Task<bool> ShowPreEmptivePopup(string source)
    {
        return ShowPopup(source, "pre_emptive", Text("_title"), Text(""), Text("_yes"), Text("_no"));

        // The suffix chooses the term, and an empty one gives the message itself. The device's
        // language is tried first, then the lookup without a language.
        static string Text(string part) =>
            LocalizationHelper.GetLocalizedString($"Native/TrackingUsageDescription{part}", remoteKey: null, useDeviceLanguage: true);
    }

    /// <summary>The system's own question.</summary>
    public static async Task<bool> ShowNativePopup(string source)
    {
        // Null means not answered yet. The callback fills it in, and the loop below looks once a
        // frame, so the method returns only after an answer.
        IDFAPlugin.Status? status = null;
        IDFAPlugin.RequestAuthorization(answer => status = answer);
        LogScreenShow(source, "native");
        while (status == null) await RunningGame.Current.Clock.NextFrame();

        // Any status other than Authorized counts as a decline.
        var accepted = status == IDFAPlugin.Status.Authorized;
        LogScreenInteraction("native", accepted);
        // Not awaited, so the sequence ends without waiting for the refresh.
        if (accepted) IDFAHelper.ForceRefresh().Forget();
        return accepted;
    }

    public static bool ShouldShowExplainerPopup() => SDK.RemoteConfig.GetBool("ios_idfa_explainer_popup_enabled");

    public static bool ExplainerAcceptsGDPR() => SDK.RemoteConfig.GetBool("ios_idfa_explainer_popup_accepts_gdpr");

    public static bool ShouldShowPreEmptivePopup() => SDK.RemoteConfig.GetBool("ios_idfa_fake_native_popup_enabled");

    public static bool ShouldShowNativePopup() => SDK.RemoteConfig.GetBool("ios_idfa_native_popup_enabled");

    internal static async Task<bool> ShowPopup(string source, string type, string title, string message, string yesText, string? noText)
    {
        LogScreenShow(source, type);
        // An empty noText, as from a missing translation, also leads to the dialog with one
        // button.
        var answer = string.IsNullOrEmpty(noText)
            ? await NativePopups.ShowPopup(title, message, yesText)
            : await NativePopups.ShowPopup(title, message, yesText, noText);
        LogScreenInteraction(type, answer);
        return answer;
    }

    internal static void LogScreenShow(string source, string type) =>
        SDK.Analytics.LogScreenShown(ScreenName, "type", type, new() { ["source"] = source });

    internal static void LogScreenInteraction(string type, bool accept) =>
        SDK.Analytics.LogEvent(
            "Screen_Interaction", "screen_element", accept ? "accept" : "decline", gameType: null, ScreenName, new() { ["type"] = type });
}
