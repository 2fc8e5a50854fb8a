using Blackjack;
using Engine;

/// <summary>
/// A player at a table with nothing around it: the real rules, profile and settings, but no window and no files. Rounds follow
/// each other as fast as the machine allows, and after each of them the chips are counted.
/// </summary>
public sealed class SimulatedTable : IDisposable
{
    readonly HeadlessGame running;
    BlackjackGame? game;
    Action? nextDecision;

    public SimulatedTable(string resources, int seed)
    {
        running = HeadlessGame.Start(setup => setup with { ResourceFolder = resources, Seed = seed });
        SceneObject.Create("Analytics", new BlackjackAnalytics());
        Host = GameHost.Current;
        Host.Records = new MemoryRecords();
        Host.PlayerProfile = Profile = new PlayerProfile();
        Settings = new GameSettings();
        Player = new SimulatedPlayer(new BlackjackBasicStrategy(), running.Game.Chance);
    }

    public GameHost Host { get; }

    public PlayerProfile Profile { get; }

    public GameSettings Settings { get; }

    public SimulatedPlayer Player { get; }

    public BlackjackGame Game => game!;

    public void Dispose() => running.Dispose();

    public void SitDownAt(RegularGameTableConfig table)
    {
        Host.TableConfig = table;
        game = new BlackjackGame(Profile, Settings, table.BlackjackPayout, table.InsurancePayout);
        game.BetPlaced += game.MakeFirstDeal;
        game.AskForInsurance += () => nextDecision = () => game.PlayerSetInsurance(Player.TakesInsurance());
        game.WaitingForPlayerTurn += _ => nextDecision = () => Player.Play(game, Settings.DealerHitSoft17);
        game.GameEnded += (_, _) => nextDecision = null;
        game.StartNewGame();
    }

    /// <summary>Returns what the player won, or lost.</summary>
    public long PlayRound(long bet)
    {
        var before = Profile.Credit;
        Game.PlaceBet(bet);
        Game.CheckForNaturalBlackjacks();
        while (nextDecision != null) nextDecision();

        var won = Profile.Credit - before;
        if (won != WonByTheCards()) throw new InvalidOperationException($"The cards say {WonByTheCards()}, the purse says {won}: {Describe()}");

        if (Game.NeedToShuffle) Game.CreateDeck();
        Game.StartNewGame();
        return won;
    }

    /// <summary>Works out the round's result a second time, from the cards on the table.</summary>
    long WonByTheCards()
    {
        var (player, dealer) = (Game.Player, Game.Dealer);
        var won = dealer.HasNaturalBlackjack ? Game.InsurancePayout.Of(player.Insurance) : -player.Insurance;
        foreach (var hand in player.Hands)
        {
            var ahead = hand.IsBusted ? -1
                : player.HasNaturalBlackjack || dealer.HasNaturalBlackjack ? player.HasNaturalBlackjack.CompareTo(dealer.HasNaturalBlackjack)
                : dealer.Hand!.IsBusted ? 1
                : Math.Sign(hand.Score - dealer.Hand.Score);
            won += player.HasNaturalBlackjack && ahead > 0 ? Game.BlackjackPayout.Of(hand.Bet) : ahead * hand.Bet;
        }

        return won;
    }

    string Describe() =>
        $"{string.Join(" | ", Game.Player.Hands)}, dealer {string.Join(' ', Game.Dealer.Hand!.Cards.Select(card => card.ShortName))}";
}
