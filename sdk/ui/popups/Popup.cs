namespace Kestrune.Popups;

/// <summary>Something that the player is asked or told at the start of the game or of a round, when the configuration says so.</summary>
public abstract class Popup
{
    public virtual string Name => "";

    /// <summary>Whether this start of the app counts for this popup.</summary>
    public virtual bool IncrementAppStartCount() =>
        PopupsTriggerConfigHelper.GetConfig() is { Order: { } order, PopupTriggers: { } triggers }
        && order.Contains(Name) && triggers.ContainsKey(Name);

    public virtual void LogAppStartIncremented(int appStartCount)
    {
    }

    /// <summary>Whether the counter starts anew when a start does not count.</summary>
    public virtual bool ResetAppStartCount() => false;

    public virtual bool ShouldShow(PopupsTriggerConfigHelper.TriggerCondition condition) => PopupsTriggerConfigHelper.CanShowPopup(Name, condition);

    /// <summary>Ends when the player is done with it.</summary>
    public virtual Task Show(string source) => Task.CompletedTask;
}
