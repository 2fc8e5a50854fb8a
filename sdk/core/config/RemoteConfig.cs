using System.Security.Cryptography;
using Engine;

namespace KestRune.RemoteConfig;

/// <inheritdoc cref="IRemoteConfig"/>
/// <remarks>
/// There are three layers, and the first that has the key wins: overrides of this run, what the server sent last, and what came with the
/// game.
/// </remarks>
public sealed partial class RemoteConfig : IAdvancedRemoteConfig, IRemoteConfig
{
    const string SimpleStorageKey = "KRNAnalytics/remote_config";

    readonly Completion configFetched = new();
    bool initialized;
    Dictionary<string, object?> defaultValues = [];
    Dictionary<string, object?> downloadedValues = [];
    Dictionary<string, object?>? fetchedValues;
    Dictionary<string, object?>? localOverrides;

    public event Action? Fetched;

    public event Action? Updated;

    public Task FetchingTask => configFetched.Task;

    public bool AutoApplyFetchedValues { get; set; } = true;

    /// <summary>It is asked once, at the first look at any value.</summary>
    public IDefaultValuesProvider DefaultValuesProvider { get; set; } = new ResourcesDefaultValuesProvider("RemoteConfig");

    /// <summary>Loads what is known without a server: the packaged values, and those of the last run.</summary>
    public void Init()
    {
        if (initialized) return;
        defaultValues = DefaultValuesProvider.LoadDefaultValues();
        downloadedValues = Storage.Lifetime.Load<Dictionary<string, object?>?>(SimpleStorageKey, null) ?? [];
        initialized = true;
        ExpectSwitches();
    }

    public void NewValuesFetched(Dictionary<string, object?>? fetchedValues)
    {
        this.fetchedValues = fetchedValues;
        if (AutoApplyFetchedValues) ApplyFetchedValues();
        configFetched.Complete();
        Fetched?.SafeInvoke();
    }

    public void ApplyFetchedValues()
    {
        if (fetchedValues == null) return;
        Init();
        var before = downloadedValues;
        downloadedValues = fetchedValues;
        fetchedValues = null;
        foreach (var (keys, accept) in expectations) TurnAwaySenseless(keys, accept, before);
        Save();
        Updated?.SafeInvoke();
    }

    public void SetLocalOverrides(string json) => localOverrides = JSON.Deserialize<Dictionary<string, object?>>(json);

    // The values apply in any case: neither a full disk nor a failing tracker may keep them from the game.
    void Save()
    {
        try
        {
            Storage.Lifetime.Save(SimpleStorageKey, downloadedValues);
            var saved = SharedFile.ReadBytes(Storage.Lifetime.FilePathForKey(SimpleStorageKey));
            SDKCore.Analytics.LogEvent("RemoteConfigSaved", new() { ["hash"] = Convert.ToHexStringLower(SHA256.HashData(saved)) });
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
        }
    }
}
