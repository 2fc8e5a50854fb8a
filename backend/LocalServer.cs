namespace Backend;

/// <summary>
/// The game's servers on the player's own machine, as one function from a request to its answer. <see cref="ServerPort"/> passes it
/// requests from the network, <see cref="ServerInProcess"/> those of a game in the same process.
/// </summary>
public sealed class LocalServer
{
    readonly Lock one = new();
    readonly Dictionary<string, Queue<Trouble>> troubles = [];
    readonly Endpoints endpoints;
    readonly TimeProvider time;

    /// <param name="file">Where the players are saved, with the latest events beside them. Without a file nothing is saved.</param>
    /// <param name="time">The clock for answers that come late.</param>
    /// <param name="warn">Hears of each damaged file.</param>
    public LocalServer(string? file = null, TimeProvider? time = null, Action<string>? warn = null)
    {
        this.time = time ?? TimeProvider.System;
        Players = new Players(file, warn);
        endpoints = new Endpoints(Players);
        Configs = new Configs(endpoints);
        InitCalls = new InitCalls(endpoints, Players, Configs);
        Quests = new DailyQuests(Configs, this.time);
        Rewards = new Rewards(endpoints, Players, this.time);
        Events = new EventsLog(endpoints, Beside(file, EventsLog.FileName));
        LegalPages.AddTo(endpoints);
        Auction = new Auction(endpoints);
        AdFiles = new AdFiles(endpoints);
        AgeGate = new AgeGate(endpoints);
        PushTokens = new PushTokens(endpoints, Beside(file, "push_tokens.json"), warn);
        Support = new SupportRequests(endpoints, Beside(file, "support_requests.json"), this.time, warn);
        var intents = new IntentSigner();
        LiveOps = new LiveOpsService(endpoints, Players, intents, this.time);
        Payments = new Payments(endpoints, Players, Rewards, intents);
    }

    /// <summary>Raised for every request that arrives.</summary>
    public event Action<ServerRequest>? Received;

    public Players Players { get; }

    public Configs Configs { get; }

    public InitCalls InitCalls { get; }

    public DailyQuests Quests { get; }

    public Rewards Rewards { get; }

    public EventsLog Events { get; }

    public Auction Auction { get; }

    public AdFiles AdFiles { get; }

    public AgeGate AgeGate { get; }

    public PushTokens PushTokens { get; }

    public SupportRequests Support { get; }

    public LiveOpsService LiveOps { get; }

    public Payments Payments { get; }

    /// <summary>Lets the next requests to a path that ends like this go wrong, one for each trouble.</summary>
    public void Disturb(string path, params ReadOnlySpan<Trouble> with)
    {
        lock (one)
        {
            if (!troubles.TryGetValue(path, out var waiting)) troubles[path] = waiting = [];
            foreach (var trouble in with) waiting.Enqueue(trouble);
        }
    }

    /// <summary>The answer, or null for a broken connection.</summary>
    public async Task<ServerAnswer?> Answer(ServerRequest request, CancellationToken cancel = default)
    {
        Trouble? trouble;
        ServerAnswer answer;
        lock (one)
        {
            Received?.Invoke(request);
            trouble = TroubleFor(request.Path);
            answer = trouble?.Instead ?? endpoints.Answer(request);
        }

        if (trouble == null) return answer;
        if (trouble.Wait != TimeSpan.Zero) await Task.Delay(trouble.Wait, time, cancel);
        return trouble.BreaksLine ? null : answer;
    }

    static string? Beside(string? file, string name) => file == null ? null : Path.Combine(Path.GetDirectoryName(file) ?? "", name);

    Trouble? TroubleFor(string path)
    {
        foreach (var (end, waiting) in troubles)
        {
            if (path.EndsWith(end, StringComparison.Ordinal) && waiting.TryDequeue(out var next)) return next;
        }

        return null;
    }
}
