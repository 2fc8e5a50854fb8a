using System.Diagnostics.CodeAnalysis;
using Engine;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The player as the live-ops server knows them. What the server has not confirmed yet is saved for the next run.</summary>
public sealed class LiveOpsUser
{
    public const string UserIdPrefsKey = "KRN_LiveOps_UsedId";
    public const string AttributesPrefsKey = "KRN_LiveOps_Attributes";

    readonly string triggerQueueFilePath = RunningGame.Current.Device.DataFolder + "/LiveOps/trigger_queue.json";
    readonly ILiveOpsLogger logger;
    string userId;

    public LiveOpsUser(ILiveOpsLogger logger)
    {
        this.logger = logger;
        userId = Settings.GetText(UserIdPrefsKey);
        Attributes = LoadCachedData<Dictionary<string, object?>>(AttributesPrefsKey);
        var stored = JSON.DeserializeFromFile<List<LiveOpsRequest.Trigger?>>(triggerQueueFilePath, null) ?? [];
        foreach (var trigger in stored.OfType<LiveOpsRequest.Trigger>()) Enqueue(trigger);
    }

    public string? InstallId { get; set; }

    /// <summary>The account; empty for none. Pending attributes go with the account that they were about.</summary>
    [AllowNull]
    public string UserId
    {
        get => userId;
        set
        {
            value ??= "";
            if (userId != "" && userId != value)
            {
                Attributes.Clear();
                SaveAttributes();
            }

            userId = value;
            Settings.SetText(UserIdPrefsKey, value);
        }
    }

    /// <summary>The attributes that the server has not confirmed yet. Every request carries them all.</summary>
    public Dictionary<string, object?> Attributes { get; }

    public Queue<LiveOpsRequest.Trigger> TriggerQueue { get; } = [];

    /// <summary>One for each entry of <see cref="TriggerQueue"/>, in the same order.</summary>
    public Queue<TriggerRequest> TriggerRequestQueue { get; } = [];

    public Shop? Shop
    {
        get;
        set
        {
            logger.Log("[KRNLiveOps] Shop updated");
            field = value;
        }
    }

    public bool LastShopRequestWasSuccessful { get; set; }

    static StoredSettings Settings => RunningGame.Current.Settings;

    public void SetAttribute<T>(string key, T value)
    {
        Attributes[key] = value;
        SaveAttributes();
    }

    /// <summary>Forgets what the server has confirmed. A value that changed while the request was on its way stays.</summary>
    public void ClearSentAttributes(IEnumerable<LiveOpsRequest.Attribute> sentAttributes)
    {
        foreach (var sent in sentAttributes)
        {
            if (Attributes.TryGetValue(sent.Key, out var value) && Equals(value, sent.Arguments.Value)) Attributes.Remove(sent.Key);
        }

        SaveAttributes();
    }

    public TriggerRequest AddTrigger(string name, Dictionary<string, object?>? arguments)
    {
        var request = Enqueue(new LiveOpsRequest.Trigger(name, arguments));
        SaveTriggerQueue();
        return request;
    }

    public void SaveAttributes() => StoredSettingsEx.SetObject(AttributesPrefsKey, Attributes);

    public void SaveTriggerQueue() => JSON.SerializeToFile(triggerQueueFilePath, TriggerQueue, logger);

    static T LoadCachedData<T>(string key)
        where T : new()
    {
        try
        {
            return JSON.Deserialize<T>(Settings.GetText(key)) ?? new T();
        }
        catch (JsonException)
        {
            return new T();
        }
    }

    TriggerRequest Enqueue(LiveOpsRequest.Trigger trigger)
    {
        var request = new TriggerRequest();
        TriggerQueue.Enqueue(trigger);
        TriggerRequestQueue.Enqueue(request);
        return request;
    }
}
