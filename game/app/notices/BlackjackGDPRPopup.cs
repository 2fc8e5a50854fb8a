/*
 * Logs one view and then shows the same question until the popup returns true. The loop has no
 * body because the buttons' own actions do the work: Agree records the consent, and OpenPolicy
 * opens the policy page before the question returns.
 */
using Engine;
using KestRune;
using KestRune.UI;
using Kestrune.Popups;

namespace Blackjack;

/// <summary>Asks for consent until it is given. A player who does not accept is shown the privacy policy.</summary>
public sealed class BlackjackGDPRPopup(INavigation navigation) : GDPRPopup
{
    public override async Task Show(string source)
    {
        SDK.Analytics.LogEvent("GDPR_View");
        while (!await navigation.ShowPopup<SimplePopup>(Question(), forceNativePopup: true))
        {
        }
    }

    static SimplePopupIntent Question() => new()
    {
        Title = Localization.Text.GdprTitle,
        Message = Localization.Text.GdprMessage,
        YesButtonText = Localization.Text.GdprYesButton,
        NoButtonText = Localization.Text.GdprNoButton,
        YesButtonAction = Agree,
        NoButtonAction = OpenPolicy,
    };

    static void Agree()
    {
        SDK.DataRegulations.GDPRConsentStatus = true;
        SDK.Analytics.LogEvent("GDPR_Consent");
    }

    static void OpenPolicy()
    {
        // Without the configuration asset no page opens, and the player simply gets the question
        // again.
        if (RunningGame.Current.Resources.Asset<ConsentConfig>("ConsentConfig") is not { } config) return;
        SupportConfig.OpenLegalPage(config.PrivacyPolicyUrl);
    }

    sealed record ConsentConfig(string PrivacyPolicyUrl);
}
