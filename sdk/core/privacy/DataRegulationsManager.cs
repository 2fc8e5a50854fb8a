using Engine;

namespace KestRune;

/// <summary>Remembers whether the player agreed to the use of personal data.</summary>
public sealed class DataRegulationsManager
{
    public const string GDPRConsentStatusPrefsKey = "KRN_AdManager_GDPRConsentStatus";

    public event Action<bool>? GDPRConsentStatusChanged;

    /// <summary>True when the player has answered, one way or the other.</summary>
    public bool HasGDPRConsentStatus => RunningGame.Current.Settings.Has(GDPRConsentStatusPrefsKey);

    public bool GDPRConsentStatus
    {
        get => StoredSettingsEx.GetBool(GDPRConsentStatusPrefsKey, defaultValue: false);
        set
        {
            StoredSettingsEx.SetBool(GDPRConsentStatusPrefsKey, value);
            GDPRConsentStatusChanged?.Invoke(value);
        }
    }
}
