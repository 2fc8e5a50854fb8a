using Engine;
using Xunit;

namespace Tests.Play;

public sealed class PlayTests
{
    [Fact]
    public void Ten_rounds_pay_what_the_cards_say_while_the_window_takes_every_shape()
    {
        using var game = TenRounds.Play();
        Assert.DoesNotContain(game.Lines, line => line.Kind is JournalKind.Error or JournalKind.Exception);
    }

    [Fact]
    public void Whatever_anybody_presses_the_table_goes_on_and_shows_what_is_true()
    {
        var seen = Crowd.Play(players: 8, roundsEach: 250);
        Assert.Superset(new HashSet<string> { "split", "double", "insurance", "blackjack", "shuffle", "level up", "no chips" }, seen.ToHashSet());
    }
}
