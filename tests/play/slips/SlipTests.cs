/*
 * Plays one chosen slip per row through SlipTrial.Play, which throws a Fault when a round or the
 * shop cannot be reached, so a row passes when the call returns without an exception.
 */
using Xunit;

namespace Tests.Play;

public sealed class SlipTests
{
    [Theory]
    [InlineData("table_configs/+", "null", false)]
    [InlineData("table_configs/*/type", "'odd'", true)]
    [InlineData("table_configs/*/number_of_decks", "2000000000", true)]
    [InlineData("table_configs/*/min_denomination", "2000000000", false)]
    [InlineData("player_initial_balance", "'odd'", false)]
    [InlineData("levels/+", "null", true)]
    [InlineData("notices", "'odd'", false)]
    [InlineData("popups/order/+", "null", false)]
    public void A_slip_of_the_server_keeps_nobody_from_playing(string path, string json, bool returning) =>
        SlipTrial.Play(new(path, json), returning);
}
