/*
 * Runs eight random players for 2000 rounds and demands that the rare events really occurred among
 * them.
 */
using Xunit;

namespace Tests.Play;

public sealed class RandomPlayTests
{
    [Fact]
    public void Whatever_anybody_presses_the_table_goes_on_and_shows_what_is_true()
    {
        var seen = Crowd.Play(players: 8, roundsEach: 250);
        Assert.Superset(new HashSet<string> { "split", "double", "insurance", "blackjack", "shuffle", "level up", "no chips" }, seen.ToHashSet());
    }
}
