/*
 * Asks for consent through the platform's form when the popup's trigger is met and consent is
 * required. Show logs the view, waits for the form, and then stores the answer for the rest of the
 * SDK.
 */
using KestRune;
using KestRune.GoogleCMP;
using Kestrune.Logging;

namespace Kestrune.Popups;

/// <summary>Shows the consent platform's own form.</summary>
public sealed class GoogleCMPPopup : Popup
{
    public override string Name => "Google_CMP";

    public override bool IncrementAppStartCount() => base.IncrementAppStartCount() && GoogleCMP.ConsentRequired();

    public override bool ShouldShow(PopupsTriggerConfigHelper.TriggerCondition condition)
    {
        // Runs before the trigger check, so the integration is validated even when no popup is
        // due.
        GoogleCMP.ValidateIntegration();
        if (!base.ShouldShow(condition)) return false;
        var required = GoogleCMP.ConsentRequired();
        Log.Info($"[RORIDU][Popups] > ConsentRequired: {required}");
        return required;
    }

    public override async Task Show(string source)
    {
        var payload = new Dictionary<string, object?> { ["type"] = "google_cmp_popup" };
        Log.Info($"[RORIDU][Popups] GoogleCMPPopup.Show({source})");
        SDK.Analytics.LogEvent("GDPR_View", payload);
        await GoogleCMP.ShowPopup();

        // Read only after the form has closed, since the answer is made there.
        var consent = GoogleCMP.TCStringHasConsent;
        Log.Info($"[RORIDU][Popups] GoogleCMPPopup.Show({source}) Consent: {consent}");
        SDK.DataRegulations.GDPRConsentStatus = consent;
        // A refusal is stored as well, but only consent is logged, together with its string.
        if (!consent) return;
        payload["tcstring"] = GoogleCMP.TCString;
        SDK.Analytics.LogEvent("GDPR_Consent", payload);
    }
}
