using Backend;
using Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Tests.Gallery;

namespace Tests.Sdk.Live;

/// <summary>The gallery's host of creatives with its server, in a game that can be killed.</summary>
sealed class HostedGame : ServedGame
{
    public HostedGame()
    {
        Server.Received += Requests.Add;
        Start();
    }

    public List<ServerRequest> Requests { get; } = [];

    public CreativesHost Host { get; private set; } = null!;

    public LiveOpsClient Client => Host.Client;

    public IEnumerable<string> Complaints => Headless.Complaints();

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

    public void KillAndRestart(TimeSpan after = default)
    {
        Kill(after);
        Requests.Clear();
        Start();
    }

    void Start()
    {
        Open(setup => setup with { WindowSize = new(1600, 1000) });
        var page = CreativesHost.Build(Headless.Game.Style);
        Host = page.Get<CreativesHost>()!;
        Headless.Game.Scenes.First.Add(Flat.New("Page", new CanvasScaler(), new TouchReceiver()).With(page));
    }
}
