using Engine;
using Newtonsoft.Json.Linq;

namespace Platform;

/// <summary>Stands in for the adapter that fetches and shows one network's ads. It reports in JSON texts, each with an "action".</summary>
public sealed class NetworkAdapter
{
    static readonly PerGame<Dictionary<string, NetworkAdapter>> made = new(() => []);

    string callbackObject = "";
    ICallbackReceiver? receiver;

    /// <exception cref="TypeLoadException">There is no such adapter.</exception>
    public NetworkAdapter(string className)
    {
        (Network, Conduct) = className switch
        {
            "com.kestrune.googleadprovider.GoogleAdProvider" => ("google", AdMarket.Google),
            "com.kestrune.metaadprovider.MetaAdProvider" => ("meta", AdMarket.Meta),
            "com.kestrune.liftoffadprovider.LiftoffAdProvider" => ("liftoff", AdMarket.Liftoff),
            "com.kestrune.inmobiadprovider.InMobiAdProvider" => ("inmobi", AdMarket.InMobi),
            "com.kestrune.molocoadprovider.MolocoAdProvider" => ("moloco", AdMarket.Moloco),
            _ => throw new TypeLoadException($"There is no ad adapter {className}."),
        };
        made.Value[Network] = this;
    }

    /// <summary>Hears what happens while an ad is shown.</summary>
    public interface ICallbackReceiver
    {
        void Notify(string json);
    }

    /// <summary>The latest adapter of each network, by its name.</summary>
    public static IReadOnlyDictionary<string, NetworkAdapter> Made => made.Value;

    public string? SettingsJson { get; private set; }

    /// <summary>Whether the latest request asked for an ad for testers.</summary>
    public bool TestMode { get; internal set; }

    public bool IsInitialized { get; private set; }

    internal string Network { get; }

    internal Answer<AdConduct> Conduct { get; }

    public async void Configure(string callbackObjectName, ICallbackReceiver callbackReceiver, string settingsJson)
    {
        (callbackObject, receiver, SettingsJson) = (callbackObjectName, callbackReceiver, settingsJson);
        await AdShelf.Delay();
        IsInitialized = Conduct.Value != AdConduct.NeverStarts;
    }

    public NetworkAdUnit GetInterstitialAdUnit(string id) => new(this, id, rewarded: false);

    public NetworkAdUnit GetRewardedVideoAdUnit(string id) => new(this, id, rewarded: true);

    internal void SendMessage(JObject report) => LateAnswer.Send(0, callbackObject, "MessageFromNative", Text(report));

    internal void Notify(JObject report) => receiver?.Notify(Text(report));

    static string Text(JObject report) => report.ToString(Newtonsoft.Json.Formatting.None);
}
