using Engine;

namespace Blackjack;

/// <summary>
/// What the rules, the player's profile and the settings need from the application. This base class shows and plays nothing, which is
/// enough without a window; the application replaces it with its own.
/// </summary>
public class GameHost
{
    static readonly PerGame<GameHost> current = new(() => new GameHost());

    public static GameHost Current
    {
        get => current.Value;
        set => current.Value = value;
    }

    /// <summary>The table where the player sits.</summary>
    public TableConfig? TableConfig { get; set; }

    public PlayerProfile? PlayerProfile { get; set; }

    public DailyChallenges.DailyChallengesProgress? DailyChallengesProgress { get; set; }

    public IRecordStore Records { get; set; } = new SavedRecords();

    /// <summary>True in the first run of a version at or above the given one, when the run before was below it.</summary>
    public virtual bool CheckUpdateToVersion(string version) => false;

    /// <summary>Shows on the table that the credit changed outside a round.</summary>
    public virtual void ShowCreditChange(long added)
    {
    }

    /// <summary>Shows on the table that the experience changed outside a round.</summary>
    public virtual void ShowExperience()
    {
    }

    /// <summary>Called when the credit has changed, so that other chips may be on offer.</summary>
    public virtual void RenewChipsOnOffer()
    {
    }

    public virtual void SwitchSound(bool on)
    {
    }

    public virtual void SwitchMusic(bool on)
    {
    }

    public virtual void SwitchAmbience(bool on)
    {
    }

    /// <summary>Plays the vibration that is configured for a moment of the game.</summary>
    public virtual void TriggerHaptic(string placement)
    {
    }
}
