using Engine;

namespace Blackjack;

/// <summary>
/// What the rules of the table, the player's purse and the settings ask of the application around them. This one is enough for
/// play without a window: nothing is shown or heard. The application puts its own in its place.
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

    /// <summary>The purse changed, so other chips may be on offer.</summary>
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

    /// <summary>Lets the player feel a moment of the game.</summary>
    public virtual void TriggerHaptic(string placement)
    {
    }
}
