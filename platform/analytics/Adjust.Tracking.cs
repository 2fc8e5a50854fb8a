using Engine;

namespace Platform;

/// <content>Stands in for the reporting of events and revenue. It only keeps the latest, for testers to see.</content>
public static partial class Adjust
{
    public static readonly Answer<string> Network =
        new("adjust_network", "the network whose advertisement brought the player; Organic", () => "Organic");

    public static readonly Answer<string> Campaign = new("adjust_campaign", "the campaign of that advertisement; none", () => "");

    public static readonly Answer<double> Delay =
        new("adjust_delay", "seconds until the attribution service answers, Infinity for never; 0.5", () => 0.5);

    static readonly PerGame<AdjustConfig?> config = new(() => null);
    static readonly PerGame<string?> pushToken = new(() => null);
    static readonly PerGame<Dictionary<string, string>> globalCallbackParameters = new(() => []);
    static readonly PerGame<RecentCalls<AdjustEvent>> events = new(() => new());
    static readonly PerGame<RecentCalls<AdjustAdRevenue>> adRevenues = new(() => new());

    /// <summary>What the service was started with; null before that.</summary>
    public static AdjustConfig? Config => config.Value;

    public static string? PushToken => pushToken.Value;

    public static IReadOnlyDictionary<string, string> GlobalCallbackParameters => globalCallbackParameters.Value;

    public static IReadOnlyCollection<AdjustEvent> Events => events.Value;

    public static IReadOnlyCollection<AdjustAdRevenue> AdRevenues => adRevenues.Value;

    public static void InitSdk(AdjustConfig settings)
    {
        config.Value = settings;
        Attribute(new AdjustAttribution { Network = Network.Value, Campaign = Campaign.Value, TrackerName = Network.Value });
    }

    /// <summary>Tells the game which advertisement brought its player, as the service does whenever that changes.</summary>
    public static void Attribute(AdjustAttribution attribution) =>
        Later(() => Config?.AttributionChangedDelegate?.Invoke(attribution)).Forget();

    /// <summary>Calls back with the id by which the service knows this device.</summary>
    public static void GetAdid(Action<string> answered) =>
        Later(() => answered(RunningGame.Current.Device.KeptId("Platform.AdjustId"))).Forget();

    public static void AddGlobalCallbackParameter(string key, string value) => globalCallbackParameters.Value[key] = value;

    public static void SetPushToken(string token) => pushToken.Value = token;

    public static void TrackEvent(AdjustEvent happened) => events.Value.Add(happened);

    public static void TrackAdRevenue(AdjustAdRevenue revenue) => adRevenues.Value.Add(revenue);

    static async Task Later(Action answer)
    {
        if (double.IsPositiveInfinity(Delay.Value)) return;
        await RunningGame.Current.Clock.Delay(TimeSpan.FromSeconds(Delay.Value));
        answer();
    }
}
