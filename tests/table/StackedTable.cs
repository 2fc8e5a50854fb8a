/*
 * Sets up a blackjack game inside a headless engine, lets a test stack the shoe and play by words
 * such as "hit", and turns the game's events into lines of text. Play starts a round, stacks the
 * cards, bets, and passes the moves on to Decide, which calls Move for each word. The game raises
 * its events during these calls, and the handlers from Listen add them to Told in the same order.
 * Dispose ends the engine, so a table belongs in a using statement.
 */
using Blackjack;
using Engine;
using Tests.App;

namespace Tests.Table;

/// <summary>A table where a test decides which cards come next, and which records all events of the game.</summary>
sealed class StackedTable : IDisposable
{
    const long Bet = 100;

    /// <summary>
    /// A field initializer runs before the constructor's body, so the engine is up when the body
    /// creates a scene object and asks for GameHost.Current.
    /// </summary>
    readonly HeadlessGame running = HeadlessGame.Start();
    readonly EventLog events;

    public StackedTable(MercyMechanic.DebugMode mercy = MercyMechanic.DebugMode.ForceDisable, long credit = 1000, int decks = 6)
    {
        SceneObject.Create("Analytics", new BlackjackAnalytics());
        var host = GameHost.Current;
        host.TableConfig = new RegularGameTableConfig { NumberOfDecks = decks, InsuranceAvailable = true };
        host.PlayerProfile = Profile = new PlayerProfile { Credit = credit };
        Settings = new GameSettings { Insurance = true };
        Game = new BlackjackGame(Profile, Settings, blackjackPayout: new(3, 2), insurancePayout: new(2, 1));
        Game.SetMercyDebugMode(mercy);
        // Added before Listen, so the deal runs first and "BetPlaced" is noted after the cards. It
        // also means that PlaceBet returns with the first deal done.
        Game.BetPlaced += Game.MakeFirstDeal;
        events = new EventLog();
        Listen();
    }

    public PlayerProfile Profile { get; }

    public GameSettings Settings { get; }

    public BlackjackGame Game { get; }

    /// <summary>The events since the last check, in order.</summary>
    public List<string> Told { get; } = [];

    public IReadOnlyList<JournalLine> Lines => running.Lines;

    public Chance Chance
    {
        // Replaces the random numbers of the running engine, so set it before the step whose draws
        // it should decide.
        set => running.Game.Chance = value;
    }

    public void Dispose() => running.Dispose();

    /// <summary>The player gets the first and third card, the dealer the second and, face down, the fourth.</summary>
    public void Stack(string cards) => Game.ModifyDeckWithDebugCards([.. cards.Split(' ').Select(card => card.ToRank())]);

    /// <summary>Plays a round up to its end, or until the moves are used up.</summary>
    public void Play(string cards, string moves = "", long bet = Bet)
    {
        Game.StartNewGame();
        // Has to come before PlaceBet, which deals at once.
        Stack(cards);
        Game.PlaceBet(bet);
        // Drops the events of the bet and the first deal, so a test sees what follows them.
        Told.Clear();
        Decide(moves);
    }

    /// <summary>Goes on after the first deal.</summary>
    public void Decide(string moves)
    {
        // The deal does not lead on to this by itself. Here naturals end the round, insurance is
        // offered, or the player's turn begins.
        Game.CheckForNaturalBlackjacks();
        foreach (var move in moves.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Move(move);
    }

    public void Move(string move)
    {
        switch (move)
        {
            case "insure": Game.PlayerSetInsurance(true); break;
            case "decline": Game.PlayerSetInsurance(false); break;
            case "hit": Game.PlayerHit(); break;
            case "stand": Game.PlayerStand(); break;
            case "double": Game.PlayerDoubleDown(); break;
            case "split": Game.PlayerSplit(); break;
            // A misspelt move stops the test instead of being passed over.
            default: throw new ArgumentOutOfRangeException(nameof(move), move, "No such move.");
        }
    }

    void Listen()
    {
        Game.WaitingForBet += () => Tell("WaitingForBet");
        Game.BetPlaced += () => Tell("BetPlaced");
        Game.HandCreated += hand => Tell("HandCreated", Name(hand));
        Game.CardDealt += (card, hand) => Tell("CardDealt", card.ShortValueName, Name(hand));
        Game.FlipUpCard += (card, _, score) => Tell("FlipUpCard", card.ShortValueName, score);
        Game.FirstDealEnded += () => Tell("FirstDealEnded");
        Game.AskForInsurance += () => Tell("AskForInsurance");
        Game.PeekDealerSecondCard += _ => Tell("PeekDealerSecondCard");
        Game.InsuranceUsed += () => Tell("InsuranceUsed");
        Game.LostInsurance += () => Tell("LostInsurance");
        Game.WonInsurance += winnings => Tell("WonInsurance", winnings);
        Game.PlayerHandSelected += hand => Tell("PlayerHandSelected", hand.Index);
        Game.WaitingForPlayerTurn += hand => Tell("WaitingForPlayerTurn", hand.Index);
        Game.HandSplit += split => Tell("HandSplit", split.PulledCard.ShortValueName, split.SplitHandScore, split.NewHandScore);
        Game.DoubleDownBetPlaced += hand => Tell("DoubleDownBetPlaced", hand.Index);
        Game.HandBusted += hand => Tell("HandBusted", hand.Index);
        Game.HandWon += (hand, winnings) => Tell("HandWon", hand.Index, winnings);
        Game.HandLost += hand => Tell("HandLost", hand.Index);
        Game.HandPush += hand => Tell("HandPush", hand.Index);
        Game.Blackjack += (_, winnings) => Tell("Blackjack", winnings);
        Game.ChipsWon += (hand, winnings) => Tell("ChipsWon", hand.Index, winnings);
        Game.ChipsMoved += (hand, destination) => Tell("ChipsMoved", hand.Index, destination);
        Game.PlayerCreditUpdate += TellOfChips;
        Game.XpGained += stakes => Tell("XpGained", stakes);
        // Writes one word per result and adds "insured" at the end when the flag is set, as in
        // "GameEnded Win insured".
        Game.GameEnded += (results, insured) => Tell(["GameEnded", .. results, .. insured ? ["insured"] : Array.Empty<object>()]);
        Game.UpdateDealersCards += () => Tell("UpdateDealersCards");
        Game.YellowCardReached += () => Tell("YellowCardReached");
        Game.HintUsed += auto => Tell("HintUsed", auto);
    }

    void TellOfChips(long change)
    {
        // Names the change after the transaction that the event log saw last, as in "split -100".
        // Without one, as for the first stake, it reads "PlayerCreditUpdate -100". The name is
        // then cleared, or the next change without a transaction would carry it too.
        Tell(events.LastTransaction ?? "PlayerCreditUpdate", change);
        events.LastTransaction = null;
    }

    /// <summary>
    /// The dealer's hand goes without a number, while a split adds "player1" to "player0".
    /// </summary>
    static string Name(Hand hand) => hand.IsPlayerHand ? $"player{hand.Index}" : "dealer";

    void Tell(params object[] words) => Told.Add(string.Join(' ', words));
}
