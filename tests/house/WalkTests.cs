/*
 * Opens one screen over another for each ordered pair of the listed ones, then presses Escape
 * until only the bottom of the stack is left and input is enabled. One game serves the whole walk,
 * so what one pair leaves behind meets the next.
 */
using Engine;
using Tests.Screens;
using Xunit;

namespace Tests.House;

public sealed class WalkTests
{
    static readonly (int Width, int Height)[] Windows = [(1600, 1000), (900, 1600), (1000, 1000)];

    /// <summary>Messages, levels and ads open screens whenever they like, so any may come to lie over any other.</summary>
    [Fact]
    public void The_back_key_leads_from_any_screen_over_any_other_to_a_table_that_listens()
    {
        using var game = HouseGuest.AtLevel(5);
        game.Headless.FrameTime = TimeSpan.FromSeconds(0.05);
        // The fixed seed repeats the same languages, window sizes and pauses in each run.
        var chance = new Random(1);
        var languages = Blackjack.Localization.SupportedLanguages;
        var screens = ScreensTests.Openings.Where(static way => way.Key.Name is not ("SplashScreen" or "GameScreen")).ToList();
        foreach (var (lower, upper) in screens.SelectMany(lower => screens.Where(upper => upper.Key != lower.Key).Select(upper => (lower, upper))))
        {
            Blackjack.Localization.SetLanguage(languages[chance.Next(languages.Count)]);
            HouseGuest.Profile.UnclaimedReward = 1_000_000;
            foreach (var open in new[] { lower.Value, upper.Value })
            {
                open(game.Navigation);
                Pause();
            }

            // The limit ends a walk that is stuck and leaves the verdict to the check below.
            for (var keys = 0; keys < 200 && (game.Navigation.Stack.Count > 1 || !game.Navigation.InputEnabled); keys++)
            {
                game.Play("key Escape");
                Pause();
            }

            game.ExpectBackAtTable();
        }

        game.Play("tap Chip_25", "tap Deal");

        void Pause()
        {
            var (width, height) = Windows[chance.Next(Windows.Length)];
            game.Headless.Resize(width, height);
            // This is less than 0.4 seconds, or about eight frames at most, so keys and screens
            // follow each other quickly.
            game.Run(seconds: chance.NextDouble() * 0.4);
        }
    }
}
