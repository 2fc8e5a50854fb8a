using System.Text;
using Engine;
using Tests.Screens;
using Tests.Window;
using Xunit;

namespace Tests.App;

/// <summary>Whoever tests plays thousands of games in one process.</summary>
public sealed class EndedGameTests
{
    public const string Command = "ended-games";

    const int Games = 10;

    /// <summary>In megabytes. The fonts of ten games alone take about 90.</summary>
    const int MostKept = 60;

    /// <summary>Fails when a game that has ended stays in memory, or what its fonts took outside the managed heap.</summary>
    public static int PlayInTurn()
    {
        // What all games share comes with the first ones.
        PlaySome();
        var before = Environment.WorkingSet;
        PlaySome();
        var kept = (Environment.WorkingSet - before) >> 20;
        if (kept < MostKept) return 0;
        Console.Error.WriteLine($"{Games} games that have ended keep {kept} MB.");
        return 1;
    }

    [Fact]
    public void An_ended_game_gives_its_memory_back()
    {
        // In a process of its own, since other tests take and return memory here.
        var (code, said) = WindowedRun.WithoutDisplay(WindowedRun.Tests, Command);
        Assert.True(code == 0, said);
    }

    static void PlaySome()
    {
        for (var i = 0; i < Games; i++)
        {
            using var game = new PlayedGame();

            // No font has it, so all of them are read.
            Assert.Single(game.Headless.Game.Style.Fonts.Missing(new Rune(0x10FFFF).ToString()));
        }

        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
    }
}
