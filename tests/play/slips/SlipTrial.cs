using System.Collections.Concurrent;
using Backend;
using Blackjack;
using KestRune.UI;
using Kestrune.Notices;
using Tests.Screens;

namespace Tests.Play;

/// <summary>A player starts, finishes a round and opens the shop in spite of a slip, and again at the next start, without the server.</summary>
static class SlipTrial
{
    static string Shops => string.Join(' ', BlackjackApplication.Navigation.Stack.Where(static screen => screen is ShopScreen or AddCoinsScreen));

    /// <param name="returning">The player has been here before the slip.</param>
    /// <exception cref="Fault">Something could not be done.</exception>
    public static void Play(Slip slip, bool returning)
    {
        using var game = new PlayedGame(arguments: ["--cards", "10,7,10,10"], prepare: game =>
        {
            game.Server.InitCalls.ForEverybody["data_regulations"]!["gdpr"] = true;
            if (!returning) Publish(game);
        });

        // Some slips allow an ad at the start, which follows the question.
        game.Play(slip.MayEndQuestions ? "try Yes" : "tap Yes", "wait 1", "try AdClose");
        if (returning)
        {
            Publish(game);
            game.QuitAndRestart();
        }

        PlayARound(game);
        game.Server.Received += _ => game.Server.Disturb(path: "", Trouble.NoConnection);
        game.QuitAndRestart();
        PlayARound(game);

        void Publish(PlayedGame game)
        {
            var value = slip.Published();
            game.Server.InitCalls.ForEverybody["settings"]![value.Name] = value.Value;
        }
    }

    /// <summary>Tries each slip whose path begins like this.</summary>
    public static int PlayAll(string path)
    {
        var faults = 0;
        var slips = Slip.All.Where(slip => slip.Path.StartsWith(path, StringComparison.Ordinal)).ToList();
        Parallel.ForEach(Partitioner.Create(slips, EnumerablePartitionerOptions.NoBuffering), slip =>
        {
            foreach (var returning in new[] { false, true })
            {
                try
                {
                    Play(slip, returning);
                }
                catch (Exception error)
                {
                    Interlocked.Increment(ref faults);
                    Console.Error.WriteLine($"{slip.Path} {slip.Json}, {(returning ? "returning" : "new")} player: {error.Message}");
                }
            }
        });
        Console.WriteLine($"slips: {slips.Count}\nslip_faults: {faults}");
        return faults == 0 ? 0 : 1;
    }

    static void PlayARound(PlayedGame game)
    {
        var rounds = BlackjackApplication.Instance.PlayerProfile.TotalGameCount;
        game.Play("tap Chip_25", "tap Deal", "wait 4", "try InsureNo", "wait 1", "try Stand", "wait 8");
        if (BlackjackApplication.Instance.PlayerProfile.TotalGameCount != rounds + 1) throw new Fault("the round has not ended");
        if (!Module.Notices.Initialized) throw new Fault("the launch has stopped half-way");
        game.Play("tap AddCoins", "wait 1");
        if (Shops == "") throw new Fault("the shop has not opened");
    }
}
