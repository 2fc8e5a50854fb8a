/*
 * Plays at least four seeded players, and up to twenty while something on the list is unmet; at
 * four days each, Crowd skips its comparison of footprints, which needs twenty days.
 */
using Xunit;

namespace Tests.Play;

public sealed class CrowdTests
{
    [Fact]
    public void Whatever_is_pressed_day_after_day_the_game_goes_on_and_every_chip_has_its_cause()
    {
        HashSet<string> unmet =
        [
            "split", "double", "insurance", "blackjack", "level up", "video", "purchase", "gift", "server's gift",
            "challenge won", "quest paid", "LobbyScreen", "SettingsScreen", "LanguageScreen", "kill", "quit", "server back",
        ];

        // What one player happens to miss, the next one meets.
        for (var seed = 1; seed <= 4 || (unmet.Count > 0 && seed <= 20); seed++) unmet.ExceptWith(Crowd.Play(seed, days: 4));
        Assert.Empty(unmet);
    }
}
