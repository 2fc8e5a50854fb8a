/*
 * Forwards each call to GoogleCMPPlugin and keeps no state; ShowPopup returns nothing, so the
 * player's answer has to arrive through GoogleCMPCallback.
 */
using Platform;

namespace KestRune.GoogleCMP;

/// <summary>Passes everything on to the system's consent platform.</summary>
public sealed class AndroidGoogleCMP : IGoogleCMP
{
    public bool ValidateIntegration() => GoogleCMPPlugin.ValidateIntegration();

    public bool ConsentRequired() => GoogleCMPPlugin.GetConsentRequired();

    public void ShowPopup() => GoogleCMPPlugin.ShowCMPPopup();

    public bool RequestConsentInfoUpdateFinished() => GoogleCMPPlugin.GetRequestConsentInfoUpdateFinished();
}
