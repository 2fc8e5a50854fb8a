/*
 * Puts the queue files of both pipelines through damage, a disk that is slow, full or out of
 * reach, and kills at awkward moments, and checks which events still arrive and in what order.
 * DiskTrouble is called with the path when the disk is used, and what it throws counts as the
 * failure of that step. A kill right after a log leaves only what is in the file, so an event that
 * arrives later must have been stored. The last test hands over to EventSoak, which mixes all of
 * this at random.
 */
using Engine;
using Xunit;
using static Tests.Sdk.Analytics.ReportingGame;

namespace Tests.Sdk.Analytics;

public sealed class QueueTroubleTests
{
    public static TheoryData<Damage> Damages => [.. Enum.GetValues<Damage>()];

    [Theory]
    [MemberData(nameof(Damages))]
    public void A_damaged_file_is_set_aside_and_reported_and_a_new_one_takes_its_place(Damage damage)
    {
        using var game = new ReportingGame();
        game.Settle();
        Log(CoreFile, "Lost");
        game.KillAndRestart(_ => damage.DoTo(game.PathOf(CoreFile)));
        game.Run(seconds: 25);
        Assert.Equal(("Analytics_LoadQueue_Exception", "0"), (game.ArrivedNames.First(), (string?)game.Arrived[0]["payload"]!["event_count"]));
        Assert.True(File.Exists(game.PathOf(CoreFile + ".unreadable")));

        // Killed without a frame in between, so Kept can arrive only out of the new file.
        Log(CoreFile, "Kept");
        game.KillAndRestart();
        game.Run(seconds: 1);
        Assert.Contains("Kept", game.ArrivedNames);
    }

    [Fact]
    public void A_file_that_cannot_be_opened_keeps_its_events_for_the_next_run()
    {
        using var game = new ReportingGame();
        game.Settle();
        Log(ModuleFile, "Earlier");
        game.DiskTrouble = path => FailFor(Path.GetFileName(path) == ModuleFile);
        game.KillAndRestart();
        Log(ModuleFile, "Meanwhile");
        game.Run(seconds: 5);
        game.DiskTrouble = null;
        game.KillAndRestart();
        game.Run(seconds: 5);
        // Meanwhile went out from memory in the run that could not open the file, Earlier in the
        // next one.
        Assert.Equal(["Meanwhile", "Earlier"], game.ArrivedNames.Where(name => name is "Earlier" or "Meanwhile"));
    }

    [Fact]
    public void A_slow_disk_and_a_full_one_are_reported_once_and_the_events_go_on_from_memory()
    {
        using var game = new ReportingGame();
        game.Settle();
        // Fails nothing but lets 60 milliseconds pass at each use of the disk, which is enough to
        // count as too slow.
        game.DiskTrouble = _ => game.Headless.Game.Lifecycle.ComeBack(TimeSpan.FromMilliseconds(60));
        Log(CoreFile, "A");
        Log(CoreFile, "B");
        game.DiskTrouble = path => FailFor(Path.GetFileName(path) == CoreFile);
        Log(CoreFile, "C");
        Log(CoreFile, "D");
        game.DiskTrouble = null;
        game.Run(seconds: 16);
        // Each report follows the event that ran into the trouble first. B and D meet the same
        // trouble again and bring no second report.
        Assert.Equal(["A", "Analytics_SaveQueue_TooMuchTime", "B", "C", "Analytics_SaveQueue_Exception", "D"], game.ArrivedNames);
        Assert.Empty(game.Headless.Errors());
    }

    [Theory]
    [InlineData(CoreFile, "still full", "Before")]
    [InlineData(ModuleFile, "still full", "Before")]
    [InlineData(CoreFile, "another event", "Before During After")]
    [InlineData(ModuleFile, "a pause", "Before During")]
    [InlineData(ModuleFile, "sent meanwhile", "Before During After")]
    public void A_full_disk_costs_no_event_that_was_stored_and_the_file_catches_up(string file, string beforeTheKill, string arrived)
    {
        using var game = new ReportingGame();
        game.Settle();
        Log(file, "Before");
        game.DiskTrouble = _ => FailFor(true);
        Log(file, "During");
        // Before and During are sent while the file cannot be updated. Each must still arrive just
        // once after the restart.
        if (beforeTheKill == "sent meanwhile") game.Run(seconds: 16);
        if (beforeTheKill != "still full") game.DiskTrouble = null;
        if (beforeTheKill == "a pause") game.GoAway(seconds: 1);
        else if (beforeTheKill != "still full") Log(file, "After");

        // The room comes back only after the kill, so in the rows that are still full During had
        // no chance to be written.
        game.KillAndRestart(_ => game.DiskTrouble = null);
        game.Run(seconds: 5);

        Assert.Equal(arrived.Split(' '), game.ArrivedNames.Where(name => name is "Before" or "During" or "After"));
    }

    [Fact]
    public void Whatever_happens_to_game_disk_and_server_the_events_arrive_in_order() =>
        Assert.InRange(EventSoak.Run(events: 4_000), 2_000, 4_000);

    static void FailFor(bool fails)
    {
        if (fails) throw new IOException("No room");
    }
}
