/*
 * Logs each trigger, adds it to the user's queue and then invokes the request handler, which sends
 * what is queued. Callers get a receipt without waiting for the server; its task ends on delivery.
 */
namespace KestRune.LiveOps;

/// <summary>Puts triggers into the user's queue and has it sent.</summary>
public sealed class TriggersFacade(IRequestHandler sendTriggersRequestHandler, LiveOpsUser liveOpsUser, ILiveOpsLogger logger) : ITriggersFacade
{
    public TriggerRequest SendTrigger(string name, Dictionary<string, object?>? arguments)
    {
        var request = PushTrigger(name, arguments);
        SendTriggers();
        return request;
    }

    public TriggerRequest SendTrigger(ILiveOpsTrigger trigger) => SendTrigger(trigger.Name, trigger.Arguments);

    public TriggerRequest[] SendTriggers(ILiveOpsTrigger[] triggers)
    {
        // All are queued before the handler is invoked, so that they can leave in one request. The
        // receipts keep the order of the triggers.
        var requests = Array.ConvertAll(triggers, trigger => PushTrigger(trigger.Name, trigger.Arguments));
        SendTriggers();
        return requests;
    }

    /// <summary>Calls the server with whatever is queued, even with nothing.</summary>
    public void SendTriggers() => sendTriggersRequestHandler.Invoke();

    TriggerRequest PushTrigger(string name, Dictionary<string, object?>? arguments)
    {
        // Null becomes an empty dictionary, so neither the log nor the queue is given null
        // arguments.
        arguments ??= [];
        logger.Log($"[KRNLiveOps] Trigger \"{name}\" -> {KestRune.JSON.Serialize(arguments)}");
        return liveOpsUser.AddTrigger(name, arguments);
    }
}
