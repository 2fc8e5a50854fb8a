/*
 * Steers one game through simulated days, from a seed, and lets a Fault escape as soon as a check
 * fails. A day is a row of errands, and each step either pursues the current one or does something
 * random. Taps and waits advance the game through Frame, where TableWatch and ChipBook look at the
 * result. The Household lasts as long as the player, while the watch is replaced at each restart.
 * Crowd calls PlayADay repeatedly, may call Measure between days, and ends with SettleUp.
 */
using Backend;
using Blackjack;
using Engine;
using KestRune;
using Platform;

namespace Tests.Play;

/// <summary>
/// Comes to the game day after day, and between the things that a player means to do presses anything at any moment. Meanwhile the
/// window changes its shape, messages arrive, the server comes and goes, and the game is put aside, closed and killed.
/// </summary>
sealed partial class RandomPlayer : IDisposable
{
    const int ErrandsADay = 8;
    const int StepsOfAnErrand = 30;

    /// <summary>The most seconds that it may take to get back to a table.</summary>
    const double LongestWayOut = 300;

    static readonly (int Width, int Height)[] Windows = [(1600, 1000), (1280, 800), (900, 1600), (540, 960), (2560, 1080), (1000, 1000)];
    static readonly int[] FirstLevels = [4, 1, 14, 3, 49];

    static readonly Trouble[] Troubles =
    [
        Trouble.NoConnection, Trouble.LostAnswer, Trouble.Status(503),
        Trouble.Delay(TimeSpan.FromSeconds(4)), Trouble.Delay(TimeSpan.FromSeconds(45)),
    ];

    /// <summary>
    /// Random choices draw from this one generator, so adding, dropping or reordering a draw
    /// changes the rest of the run for a given seed.
    /// </summary>
    readonly Random chance;
    readonly Temper temper;
    readonly Household house;
    readonly ChipBook book;
    readonly HashSet<string> seen = [];
    readonly Queue<string> lastSteps = [];

    /// <summary>Only in a game that is never closed can anything pile up in memory.</summary>
    readonly bool neverCloses;

    /// <summary>The server sends ads of every kind, and pays for those that come at a start or a return.</summary>
    readonly bool seesManyAds;

    TableWatch watch;
    int roundsOfEarlierStarts;
    int messages;

    /// <summary>
    /// Remainders of the seed spread the traits: seed 3 starts at level 3 and never closes the
    /// game, while seed 4 starts at level 49, closes it and sees many ads.
    /// </summary>
    public RandomPlayer(int seed)
    {
        chance = new(seed);
        temper = Temper.All[seed % Temper.All.Length];
        neverCloses = seed % 3 == 0;
        seesManyAds = seed % 7 == 4;
        house = new(seed, new DateTimeOffset(2026, 3, 2, 9, 0, 0, TimeSpan.FromHours(chance.Next(-11, 13))).AddDays(chance.Next(365)));
        house.Server.InitCalls.ForEverybody["settings"]!["tableau_betting_always_on"] = chance.Next(2) == 0;
        if (seesManyAds) house.Server.InitCalls.PublishAdsExample();
        new SavedRecords().Save(PlayerProfile.ProfileKey, new PlayerData { Level = FirstLevels[seed % FirstLevels.Length] });
        book = new(house, seen);
        watch = new(house, seen);
        // Needs the book, so it comes last; the start that the Household made in its constructor
        // counts like a later one.
        ExpectPaidAd();
    }

    public int Days { get; private set; }

    /// <summary>
    /// The watch counts only its own start, so the rounds of earlier starts are added.
    /// </summary>
    public int Rounds => roundsOfEarlierStarts + watch.Rounds;

    /// <summary>What has happened to this player so far.</summary>
    public IReadOnlySet<string> Seen => seen;

    /// <summary>Describes where the player is, for the report of a fault.</summary>
    public string Situation => $"{watch.State}\nThe last steps: {string.Join(", ", lastSteps)}";

    RunningGame Game => house.Game;

    public void Dispose() => house.Dispose();

    public void PlayADay()
    {
        // Counted first, so that a fault during the first day is reported as day 1.
        Days++;
        for (var errands = 0; errands < ErrandsADay; errands++)
        {
            var errand = Any(temper.Errands);
            Note($"[{errand.Name}]");
            for (var steps = 0; steps < StepsOfAnErrand; steps++)
            {
                // Mischief is the share of steps that ignore the errand: 0.2 would make about one
                // step in five random.
                if (chance.NextDouble() > temper.Mischief) Pursue(errand);
                else DoAnything();
                // The product of two draws favours short waits; on average it is a quarter of the
                // longest.
                Wait(temper.LongestWait * chance.NextDouble() * chance.NextDouble());
            }

            if (house.Trouble != null && chance.Next(2) == 0) ChangeTheLine();
        }

        // About half of the days end at a quiet table, the others in the middle of whatever is
        // going on.
        if (chance.Next(2) == 0) FindWayOut();
        Leave(TimeSpan.FromHours(chance.Next(12, 37)));
    }

    /// <summary>Taken at a quiet table, where every day looks alike.</summary>
    public Footprint Measure()
    {
        FindWayOut();
        return Footprint.Of(Game);
    }

    /// <summary>With the server back and the quests over, everything that was earned, bought or given has to be there.</summary>
    public void SettleUp()
    {
        (house.Trouble, Game.Device.Network) = (null, NetworkReach.Local);
        FindWayOut();
        // Even a player who never closes the game restarts here, which cannot disturb the
        // footprints, since Crowd has compared them by then.
        Restart(killed: false, TimeSpan.FromDays(7));
        // A table that stops waiting for a bet within twenty seconds still had something to come,
        // so the way out is sought again before the book is checked.
        do FindWayOut();
        while (!StaysQuiet(seconds: 20));
        book.ExpectNothingOwed();
    }

    void DoAnything()
    {
        // The bounds add up to 100, so a share is the distance to the bound before: 57 in 100 tap
        // a control, 5 tap anywhere, and the last 3 leave. Moving one bound changes two shares.
        switch (chance.Next(100))
        {
            case < 57:
                TapAnything();
                break;
            case < 62:
                Note("tap anywhere");
                Tap(new(chance.NextSingle() * Game.Screen.Size.X, chance.NextSingle() * Game.Screen.Size.Y));
                break;
            case < 70:
                GoBack();
                break;
            case < 76:
                var (width, height) = Any(Windows);
                Note($"resize {width}x{height}");
                house.Headless.Resize(width, height);
                break;
            case < 81:
                PutAside(TimeSpan.FromSeconds(chance.Next(700)));
                break;
            case < 88:
                SendMessage();
                break;
            case < 91:
                // One time in five the game runs at 60 frames a second, otherwise a frame takes
                // 0.06 to about 0.127 seconds. A restart sets it back to 0.1.
                house.Headless.FrameTime = TimeSpan.FromSeconds(chance.Next(5) == 0 ? 1.0 / 60 : 0.06 + (chance.NextDouble() / 15));
                break;
            case < 93:
                ChangeTheLine();
                break;
            case < 95:
                // Fills stands twice, so that it comes up half of the time.
                AdMarket.Max.Value = Any([AdConduct.Fills, AdConduct.Fills, AdConduct.NoFill, AdConduct.FailsToShow]);
                Note($"ads {AdMarket.Max.Value}");
                break;
            case < 96:
                // ToOffset keeps the moment and changes only the time zone, so the jump itself is
                // at most 30 hours either way.
                Game.Clock.SetNow(Game.Clock.Now.AddHours(chance.Next(-30, 31)).ToOffset(TimeSpan.FromHours(chance.Next(-11, 13))));
                Note($"clock {Game.Clock.Now:o}");
                break;
            case < 97:
                foreach (var player in house.Server.Players.All) house.Server.Rewards.Grant(player, new("coins", chance.Next(1, 5000)));
                break;
            default:
                Leave(TimeSpan.FromSeconds(chance.Next(100)));
                break;
        }
    }

    void ChangeTheLine()
    {
        // With trouble present the index is -1, for which ElementAtOrDefault gives null, and so
        // the server comes back.
        var trouble = house.Trouble == null ? chance.Next(Troubles.Length) : -1;
        Note($"server's trouble {trouble}");
        house.Trouble = Troubles.ElementAtOrDefault(trouble);
        // Only a missing connection may also show on the device, and then half of the time; under
        // other troubles it still reports a network.
        Game.Device.Network = house.Trouble == Trouble.NoConnection && chance.Next(2) == 0 ? NetworkReach.None : NetworkReach.Local;
        if (house.Trouble == null) seen.Add("server back");
    }

    void SendMessage()
    {
        string[] places = ["Lobby", "Daily_Challenges", .. BlackjackConfig.TableConfigs!.Select(static table => table.TableId)];
        var (key, value) = chance.Next(2) == 0 ? ("Open_In", Any(places)) : ("Free_Chips", Any(["small", "medium", "large"]));
        Note($"message {value}");
        // Booked before the message arrives, because the book already looks during the frames of
        // the wait below.
        if (key == "Free_Chips") book.ExpectGift(BlackjackConfig.GetChipsRewardValueByNotificationKey(value));
        var payload = new Dictionary<string, string> { [key] = value };
        NotificationManager.Instance.Arrive(JSON.Serialize(new { notification_id = ++messages, title = value, data = new { a = payload } }));
        Wait(0.5);
        if (chance.Next(4) > 0) TapOneOf(["Notification"]);
    }

    void Leave(TimeSpan absence)
    {
        // A player who may close the game still only puts it aside one time in four; otherwise
        // quitting and killing are equally likely.
        if (neverCloses || chance.Next(4) == 0) PutAside(absence);
        else Restart(killed: chance.Next(2) == 0, absence);
    }

    void PutAside(TimeSpan absence)
    {
        Note($"pause {absence}");
        Game.Lifecycle.SetPaused(true);
        Game.Lifecycle.ComeBack(absence);
        ExpectPaidAd();
    }

    void Restart(bool killed, TimeSpan absence)
    {
        Note($"{(killed ? "kill" : "quit")} {absence}");
        seen.Add(killed ? "kill" : "quit");
        // Must come before the new watch, whose count starts at zero: 30 earlier rounds and 12 in
        // this start are kept as 42.
        roundsOfEarlierStarts = Rounds;
        house.Restart(killed, absence);
        book.ForgetClaims();
        ExpectPaidAd();
        // A watch holds the rules and controls of a single start, so the old one would go on
        // looking at the closed game.
        watch = new(house, seen);
        Frame();
    }

    void ExpectPaidAd()
    {
        if (seesManyAds) book.ExpectGift(BlackjackConfig.AmountOfCoinsPerVideo);
    }

    void FindWayOut()
    {
        Note("[way out]");
        // Each pass asks for two quiet seconds first, then takes one step towards a table and
        // waits a second. The limit is in game time, so a slow machine does not cause a fault.
        for (var end = Game.Clock.GameSeconds + LongestWayOut; !StaysQuiet(seconds: 2); Wait(1))
        {
            if (Game.Clock.GameSeconds > end) throw new Fault("there is no way back to a table");
            Pursue(Errand.WayOut);
        }
    }

    bool StaysQuiet(double seconds)
    {
        // Gives up at the first frame in which the table no longer waits for a bet, and runs no
        // frame if it did not wait to begin with.
        for (var end = Game.Clock.GameSeconds + seconds; watch.AwaitsBet && Game.Clock.GameSeconds < end;) Frame();
        return watch.AwaitsBet;
    }

    void Wait(double seconds)
    {
        for (var end = Game.Clock.GameSeconds + seconds; Game.Clock.GameSeconds < end;) Frame();
    }

    void Frame()
    {
        // The watch looks right after the frame, so its State is current for whoever called, and
        // an error in the journal is reported before the book looks.
        house.Headless.Frame();
        watch.Look();
        book.Look();
    }

    T Any<T>(IReadOnlyList<T> choices) => choices[chance.Next(choices.Count)];

    void Note(string step)
    {
        lastSteps.Enqueue(step);
        if (lastSteps.Count > 25) lastSteps.Dequeue();
    }
}
