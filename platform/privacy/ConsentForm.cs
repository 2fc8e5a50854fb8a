using Engine;

namespace Platform;

/// <summary>Asks what the player's data may be used for. Nothing is switched on beforehand, and leaving is refusing.</summary>
sealed class ConsentForm(Action<IEnumerable<int>> answered) : SystemWindow
{
    /// <summary>The advertisers' eleven purposes, in groups that a player can tell apart.</summary>
    static readonly IReadOnlyList<Use> Uses =
    [
        new("Storage", "save", [1]),
        new("Ads", "video", [2, 3, 4]),
        new("Content", "star", [5, 6, 11]),
        new("Measuring", "count", [7, 8, 9, 10]),
    ];

    public static void Open(Action<IEnumerable<int>> answered)
    {
        var game = RunningGame.Current;
        if (game.Scenes.FindFirst<ConsentForm>().Exists()) return;
        Open(new ConsentForm(answered), ConsentFormTemplate.Build(game.Style, Uses.Select(static use => (use.Name, use.Icon))));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Find("AcceptAll")!.OnClick(() => Finish(Uses));
        Object.Find("RefuseAll")!.OnClick(Back);
        Object.Find("SaveChoice")!.OnClick(() => Finish([.. Uses.Where(use => Object.Find($"Allow{use.Name}")!.Get<Toggle>()!.IsOn)]));
        Object.Find("Close")!.OnClick(Back);
        Come();
    }

    protected override void Back() => Finish([]);

    void Finish(IReadOnlyList<Use> allowed) => Leave(then: () =>
    {
        Object.Destroy();
        answered(allowed.SelectMany(static use => use.Purposes));
    });

    sealed record Use(string Name, string Icon, int[] Purposes);
}
