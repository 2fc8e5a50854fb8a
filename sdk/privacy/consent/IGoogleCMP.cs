namespace KestRune.GoogleCMP;

/// <summary>The consent platform of a device.</summary>
public interface IGoogleCMP
{
    bool ValidateIntegration();

    bool ConsentRequired();

    /// <summary>The answer comes as a message to <see cref="GoogleCMPCallback"/>.</summary>
    void ShowPopup();

    bool RequestConsentInfoUpdateFinished();
}
