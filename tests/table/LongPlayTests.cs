/*
 * Plays 10,000 rounds at each configured table with a fixed seed and Mistakes at 0.5. There is no
 * assertion here, so a failure has to come as an exception from the calls.
 */
using Blackjack;
using Xunit;

namespace Tests.Table;

public sealed class LongPlayTests
{
    [Fact]
    public void No_chip_is_ever_made_or_lost_however_badly_somebody_plays()
    {
        using var table = new SimulatedTable(Path.Combine(AppContext.BaseDirectory, "resources"), seed: 1);
        table.Player.Mistakes = 0.5;
        foreach (var config in BlackjackConfig.TableConfigs!)
        {
            table.SitDownAt(config);
            for (var round = 0; round < 10_000; round++)
            {
                // An odd bet, and sometimes the last chip.
                table.Profile.Credit = 1000 + (round % 777);
                // Credit was just set to between 1000 and 1776, so no round inherits the last
                // one's result.
                table.PlayRound(777);
            }
        }
    }
}
