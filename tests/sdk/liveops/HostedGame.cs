using Backend;
using Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tests.Files;
using Tests.Gallery;

namespace Tests.Sdk.Live;

/// <summary>The gallery's host of creatives with its server, in a game that can be killed.</summary>
sealed class HostedGame : IDisposable
{
    readonly GameHome home = new();

    public HostedGame()
    {
        Server.Received += Requests.Add;
        Start(at: null);
    }

    public LocalServer Server { get; } = new(time: new GameTimeProvider());

    public List<ServerRequest> Requests { get; } = [];

    public HeadlessGame Headless { get; private set; } = null!;

    public CreativesHost Host { get; private set; } = null!;

    public LiveOpsClient Client => Host.Client;

    public IEnumerable<string> Complaints => Headless.Lines.Where(line => line.Kind != JournalKind.Info).Select(line => line.Text);

    /// <summary>What the server has heard besides the asking for samples, each as its name and its values.</summary>
    public IEnumerable<string> Triggers =>
        from trigger in Server.LiveOps.Audience.All[0].Triggers
        where (string?)trigger["key"] != Samples.Trigger
        select string.Join(' ', trigger["arguments"]!.Values().Prepend(trigger["key"]!).Select(each => each.ToString(Formatting.None).Trim('"')));

    /// <summary>A part of the server's samples, to be changed.</summary>
    public JToken Sample(string path) => Server.LiveOps.Samples.OnOffer.SelectToken(path)!;

    /// <summary>The words on all objects of that name that can be seen.</summary>
    public string Shown(string name) => string.Join(' ',
        from part in Host.Object.GetBelow<Component>(alsoInactive: false)
        where part.Name == name && part is IShowsText
        select ((IShowsText)part).Text);

    public bool Sees(string name) => Host.Object.Find(name) is { ActiveInTree: true };

    public void Ask(string kind)
    {
        Host.Ask(kind).Forget();
        Run(seconds: 1);
    }

    public void Tap(string name) => Headless.Play($"tap {name}\n wait 1");

    public void Run(double seconds) => Headless.Run(seconds);

    /// <summary>Lets much time pass in few frames.</summary>
    public void Wait(double seconds)
    {
        (var usual, Headless.FrameTime) = (Headless.FrameTime, TimeSpan.FromSeconds(0.5));
        Run(seconds);
        Headless.FrameTime = usual;
    }

    public T ResultOf<T>(Task<T> task) => Headless.ResultOf(task);

    public void KillAndRestart(TimeSpan after = default)
    {
        var now = Headless.Game.Clock.Now;
        home.Kill(Headless);
        Requests.Clear();
        Start(now + after);
    }

    public void Dispose()
    {
        Headless.Dispose();
        home.Dispose();
    }

    void Start(DateTimeOffset? at)
    {
        Headless = HeadlessGame.Start(setup => home.Around(setup) with
        {
            WindowSize = new(1600, 1000),
            WebHandler = new ServerInProcess(Server),
            StartTime = at ?? setup.StartTime,
        });
        var page = CreativesHost.Build(Headless.Game.Style);
        Host = page.Get<CreativesHost>()!;
        Headless.Game.Scenes.First.Add(Flat.New("Page", new CanvasScaler(), new TouchReceiver()).With(page));
    }
}
