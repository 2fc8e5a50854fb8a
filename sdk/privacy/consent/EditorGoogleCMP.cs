namespace KestRune.GoogleCMP;

/// <summary>For builds without a consent platform: nobody is asked.</summary>
public sealed class EditorGoogleCMP : IGoogleCMP
{
    public bool ValidateIntegration() => true;

    public bool ConsentRequired() => false;

    public void ShowPopup()
    {
    }

    public bool RequestConsentInfoUpdateFinished() => true;
}
