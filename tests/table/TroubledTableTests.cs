/*
 * Plays rounds with stacked cards while listeners, analytics or storage fail, and checks that the
 * chips come out the same. PlayRounds plays three fixed rounds, with or without failures, and
 * returns what was told as one text together with whether anything was reported. The storage test
 * blocks the save folder for one round and then frees it.
 */
using System.Linq.Expressions;
using Blackjack;
using KestRune;
using KestRune.Analytics;
using Xunit;

namespace Tests.Table;

/// <summary>Chips are at stake: a round ends as the cards say, whatever goes wrong around it.</summary>
public sealed class TroubledTableTests
{
    [Fact]
    public void Listeners_that_fail_change_nothing_for_the_others_and_the_purse()
    {
        var (told, reported) = PlayRounds(failing: false);
        // These two events show that the rounds get far enough for the comparison below to mean
        // something.
        Assert.Contains("YellowCardReached", told);
        Assert.Contains("UpdateDealersCards", told);
        Assert.False(reported);
        Assert.Equal((told, true), PlayRounds(failing: true));
    }

    [Fact]
    public void A_round_can_be_played_while_nothing_can_be_saved()
    {
        using var table = new StackedTable();
        var folder = SimpleStorage.Instance.SavePath;
        Directory.Delete(folder, recursive: true);
        // A file under the folder's own name keeps the folder from being made again, so saving
        // fails.
        File.WriteAllText(folder, "in the way");
        table.Play("10 10 9 7", "stand");
        Assert.Equal(1100, table.Profile.Credit);
        Assert.Single(table.Lines);

        File.Delete(folder);
        // A change to the profile after the way is free brings the save about; a fresh profile
        // then reads back the credit won meanwhile.
        table.Profile.TotalGameCount++;
        Assert.Equal(1100, new PlayerProfile().Credit);
    }

    static (string Told, bool Reported) PlayRounds(bool failing)
    {
        using var table = new StackedTable(MercyMechanic.DebugMode.ForceEnable, decks: 1) { Chance = new ListedChance(100) };
        var game = table.Game;
        SDKCore.RemoteConfig.SetLocalOverrides("""{"deck_yellow_card_min_range":0,"deck_yellow_card_max_range":0}""");
        game.CreateDeck();
        if (failing)
        {
            foreach (var source in new object[] { game, game.Deck, game.MercyMechanic, table.Profile }) FailOnEveryEventOf(source);
            SDKCore.Analytics.AddTracker(new FailingTracker());
        }

        // Added after the failing listeners. A plain call of an event stops at the first handler
        // that throws, so this one is heard only if each handler is called on its own.
        game.GameEnded += (_, _) => table.Told.Add($"{table.Profile.Credit} chips, level {table.Profile.Level}");
        // Before the colon stand the cards in dealing order, after it the decisions. In the second
        // round the player has 10 and 9 against an ace and 7.
        foreach (var round in new[] { "10 10 8 9 K 8 7:stand", "10 A 9 7:insure stand", "8 7 8 10 3 K 2 5:split double stand" })
        {
            game.StartNewGame();
            table.Stack(round.Split(':')[0]);
            game.PlaceBet(100);
            table.Decide(round.Split(':')[1]);
            // Mercy is forced on for the first round only.
            game.SetMercyDebugMode(MercyMechanic.DebugMode.ForceDisable);
        }

        return (string.Join(", ", table.Told), table.Lines.Any());
    }

    static void FailOnEveryEventOf(object source)
    {
        foreach (var told in source.GetType().GetEvents())
        {
            // The handler must have the parameters of its event's delegate type, so they are read
            // from Invoke; one throwing body then fits events of different signatures.
            var arguments = told.EventHandlerType!.GetMethod("Invoke")!.GetParameters()
                .Select(argument => Expression.Parameter(argument.ParameterType));
            var fail = Expression.Throw(Expression.New(typeof(InvalidOperationException)));
            told.AddEventHandler(source, Expression.Lambda(told.EventHandlerType, fail, arguments).Compile());
        }
    }

    sealed class FailingTracker : IAnalyticsTracker
    {
        public void LogEvent(Event e, DateTime? customTimestamp) => throw new InvalidOperationException("Nobody can be reached.");
    }
}
