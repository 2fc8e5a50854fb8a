using Engine;

namespace Kestrune.AgeVerification;

/// <summary>Numbers the starts of the game from 1. Making one counts a start.</summary>
public sealed class AgeVerificationSessionCounter
{
    public const string PrefsKey = "KRN_AV_SessionIndex";

    public AgeVerificationSessionCounter()
    {
        var settings = RunningGame.Current.Settings;
        Current = settings.GetInt(PrefsKey) + 1;
        settings.SetInt(PrefsKey, Current);
        settings.Save();
    }

    public int Current { get; }
}
