using Blackjack;
using Engine;
using KestRune.UI;
using Kestrune.NativePopup;
using Kestrune.Platform.Extra;
using Kestrune.Sound;

namespace Tests.Play;

/// <summary>Looks at one start of the game after every frame, and complains of whatever would puzzle a player.</summary>
sealed class TableWatch(Household house, ISet<string> seen)
{
    /// <summary>Seconds after which everything that comes and goes by itself has done so.</summary>
    const double Calm = 1.5;

    /// <summary>More seconds than the table ever needs for one step.</summary>
    const double Patience = 20;

    static readonly string[] Controls =
        ["Clear", "Deal", "AutoDeal", "StopAutoDeal", "ChipStack", "Hit", "Stand", "Double", "Split", "InsureYes", "InsureNo", "Hint"];

    readonly Dictionary<string, SceneObject> controls = [];
    BlackjackGame? rules;
    HashSet<string>? objects;
    double since;
    double lastHeard;
    bool looked;

    public int Rounds { get; private set; }

    /// <summary>What a player can tell of the game without looking closely.</summary>
    public string State { get; private set; } = "";

    public bool HasTable => Table.Exists() && Table.Active;

    public bool HasShownAll => HasTable && Table.HasShownAll;

    /// <summary>Cards or chips are on their way, and there is nothing to do but watch.</summary>
    public bool IsBusy => HasTable && IsUncovered && (!Listens || !TakesInput);

    public bool AwaitsBet => Listens && Table.WaitingForBet && TakesInput;

    public bool IsUncovered => Navigation?.Stack.Count == 1 && !Game.Input.KeysAreHeld;

    /// <summary>A tap on any control would change something at the table.</summary>
    public bool Listens => HasTable && IsUncovered && (!Screen.LockUI || IsShown("InsureYes"));

    static BlackjackTableController Table => BlackjackTableController.Instance;

    static PlayerProfile Profile => BlackjackApplication.Instance.PlayerProfile;

    static INavigation Navigation => BlackjackApplication.Navigation;

    static string Screens => string.Join(' ', Navigation?.Stack.Select(static screen => screen.Name) ?? []);

    static GameScreen Screen => Navigation.Stack.OfType<GameScreen>().First();

    static bool TakesInput => (NavigationScreen?)Navigation is not { InputEnabled: false };

    RunningGame Game => house.Game;

    double Now => Game.Clock.GameSeconds;

    public void Look()
    {
        ReadJournal();
        if (Navigation?.Stack is [.., var top]) seen.Add(top.GetType().Name);
        if (TakesInput || Game.Input.KeysAreHeld) lastHeard = Now;
        if (Now > lastHeard + Patience) Complain("takes no input");
        if (!HasTable)
        {
            (State, since) = ($"away from the tables, screens {Screens}", Now);
            return;
        }

        if (rules != RegularGameMode.Instance!.Game) SitDown(RegularGameMode.Instance.Game);

        var state = Describe();
        if (state != State || !TakesInput || Game.Input.KeysAreHeld) (State, since, looked) = (state, Now, false);
        if (looked || Now < since + Calm) return;

        var decides = Table.WaitingForBet || Table.WaitingForPlayerTurn || IsShown("InsureYes");
        looked = decides;
        if (decides) LookClosely();
        else if (Now > since + Patience) Complain("has stopped");
    }

    static void Complain(string fault) => throw new Fault($"the table {fault}");

    void ReadJournal()
    {
        foreach (var line in house.Headless.Lines)
        {
            if (line.Kind >= JournalKind.Error && !Excuses.Cover(line, house)) throw new Fault($"the journal says: {line}");
        }

        house.Headless.Lines.Clear();
    }

    bool IsShown(string control) => controls[control].ActiveInTree;

    string Describe() => $"{string.Join(' ', Controls.Where(IsShown))}, bet {Table.DealBet}, credit {Profile.Credit}, "
        + $"cards {string.Join(" | ", rules!.Player.Hands)}, screens {Screens}";

    void SitDown(BlackjackGame newRules)
    {
        rules = newRules;
        objects = null;
        foreach (var control in Controls) controls[control] = Screen.Object.Find(control)!;
        rules.GameEnded += (_, _) => Rounds++;
        rules.HandSplit += _ => seen.Add("split");
        rules.DoubleDownBetPlaced += _ => seen.Add("double");
        rules.AskForInsurance += () => seen.Add("insurance");
        rules.Blackjack += (_, _) => seen.Add("blackjack");
        rules.YellowCardReached += () => seen.Add("shuffle");
    }

    void LookClosely()
    {
        // Auto-deal may go on or be stopped at any moment of a round, but never waits for a bet.
        string[] free = Table.WaitingForBet ? [] : ["StopAutoDeal"];
        var expected = Expected().ToArray();
        if (!Controls.Except(free).Where(IsShown).ToHashSet().SetEquals(expected)) Complain($"should show {string.Join(' ', expected)}");
        if (Screen.LockUI && IsUncovered && !IsShown("InsureYes")) Complain("shows controls that do nothing");

        var credit = TextExtensions.GetDelimiterFormattedNumber(Profile.Credit);
        var asks = !Table.WaitingForBet && !Table.WaitingForPlayerTurn;
        var balance = asks || !IsUncovered ? credit : Game.Canvases.TextOf("Credits");
        if (balance != credit) Complain($"shows a balance of {balance}");
        if (Table.WaitingForBet && Table.DealBet == 0 && IsUncovered) CountObjects();
    }

    IEnumerable<string> Expected()
    {
        if (Table.WaitingForBet)
        {
            // There is always a way to the chips.
            var seesChips = Game.Scenes.Find("ChipPanel")!.ActiveInTree;
            return Table.DealBet == 0 ? [] : ["Clear", "Deal", "AutoDeal", .. Only("ChipStack", !seesChips)];
        }

        if (!Table.WaitingForPlayerTurn) return ["InsureYes", "InsureNo", "Hint"];
        return
        [
            "Hit", "Stand", .. Only("Double", rules!.DoubleAllowed), .. Only("Split", rules.SplitAllowed),
            .. Only("Hint", BlackjackApplication.GameSettings.HintsEnabled),
        ];

        static string[] Only(string control, bool allowed) => allowed ? [control] : [];
    }

    /// <summary>The objects that a round brings must leave with it. Only pools grow, and each has its own limit.</summary>
    void CountObjects()
    {
        // The sources of ads bring objects of their own, once.
        if (!Kestrune.Ads.AdManager.Instance!.Initialized) return;

        // Notifications and toasts go in their own time.
        if (Game.Scenes.Find("NotificationBanner") != null || Game.Scenes.FindFirst<TooltipView>().Exists()) return;
        SceneObject[] stores =
        [
            Game.Scenes.FindFirst<DiscardPile>()!.Object,
            Game.Scenes.FindFirst<Shuffler>()!.Object,
            SoundManager.Instance.Object,
        ];
        var there = Game.Scenes.All<Component>(alsoInactive: true).Select(part => part.Object).Distinct()
            .Where(thing => thing.Get<NativePopupAndroidCallback>() == null && !stores.Any(store => IsIn(thing, store)))
            .CountBy(thing => thing.Name).Select(things => $"{things.Value} {things.Key}").ToHashSet();
        objects ??= there;
        if (there.SetEquals(objects)) return;
        Complain($"has {string.Join(", ", there.Except(objects))} instead of {string.Join(", ", objects.Except(there))}");

        static bool IsIn(SceneObject thing, SceneObject store) =>
            thing == store || (thing.Transform.Parent?.Object is { } above && IsIn(above, store));
    }
}
