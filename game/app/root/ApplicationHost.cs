using Engine;
using KestRune;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>The <see cref="GameHost"/> of the real game: it connects the rules and the profile to the table and the sounds.</summary>
sealed class ApplicationHost : GameHost
{
    static BlackjackTableController? Table => BlackjackTableController.Instance is var table && table.Exists() && table.Active ? table : null;

    public override bool CheckUpdateToVersion(string version)
    {
        var stats = SDK.Stats;
        return stats.PrevAppVersion != stats.AppVersion
            && Version.TryParse(stats.PrevAppVersion, out var before)
            && Version.TryParse(stats.AppVersion, out var now)
            && Version.TryParse(version, out var asked)
            && before < asked && asked <= now;
    }

    public override void ShowCreditChange(long added) => Table?.Game_PlayerCreditUpdated(added);

    public override void ShowExperience() => Table?.Game_XpGained(0);

    public override void RenewChipsOnOffer()
    {
        // Chips may arrive while the next table is still being loaded.
        if (ChipsController.Instance is var chips && chips.Exists() && chips.ChipsCreated) chips.SetupDenomination();
        Table?.UpdatePaidActions();
    }

    public override void SwitchSound(bool on) => SoundManager.Instance.SoundEnabled = on;

    public override void SwitchMusic(bool on) => SoundManager.Instance.MusicEnabled = on;

    public override void SwitchAmbience(bool on)
    {
        if (BlackjackSoundManager.Instance is { } sounds) sounds.AmbienceEnabled = on;
    }

    public override void TriggerHaptic(string placement) => BlackjackApplication.Instance.HapticFeedbackManager.Trigger(placement);
}
