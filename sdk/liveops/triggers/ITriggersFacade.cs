namespace KestRune.LiveOps;

/// <summary>Takes triggers and sees to it that they arrive, in this run or a later one.</summary>
public interface ITriggersFacade
{
    TriggerRequest SendTrigger(string name, Dictionary<string, object?>? arguments);

    TriggerRequest SendTrigger(ILiveOpsTrigger trigger);

    TriggerRequest[] SendTriggers(ILiveOpsTrigger[] triggers);
}
