/*
 * Checks how stored records are read when they are missing, damaged or out of date. The tests
 * write into the real file path of a key or move the game's clock, then look at what Load returns.
 */
using Engine;
using KestRune;
using Xunit;

namespace Tests.Sdk;

public sealed class StorageTests
{
    [Theory]
    [InlineData("""{"value":5}""", 5)]
    [InlineData("{}", 0)]
    [InlineData("null", 7)]
    [InlineData(null, 7)]
    public void A_record_without_a_value_gives_an_empty_one_and_no_record_gives_the_default(string? file, int value)
    {
        // A record that lacks its value yields 0, not the default of 7; only a missing or null
        // record yields 7.
        using var game = HeadlessGame.Start();
        var path = Storage.Lifetime.FilePathForKey("deep/number");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        if (file != null) File.WriteAllText(path, file);
        Assert.Equal(value, Storage.Lifetime.Load("deep/number", 7));
        Assert.Empty(game.Lines);
    }

    [Theory]
    [InlineData("")]
    [InlineData("""{"value":12""")]
    [InlineData("""{"value":"many"}""")]
    public void A_spoilt_file_costs_one_save_and_not_the_players_chips(string spoilt)
    {
        using var game = HeadlessGame.Start();
        Storage.Lifetime.Save("chips", 1000);
        // The second save is needed: it leaves 1000 behind as the earlier copy to which Load falls
        // back once the file with 1200 is spoilt.
        Storage.Lifetime.Save("chips", 1200);
        File.WriteAllText(Storage.Lifetime.FilePathForKey("chips"), spoilt);
        Assert.Equal(1000, Storage.Lifetime.Load("chips", 0));
        Assert.Contains(game.Lines, line => line.Text.StartsWith("[RORIDU] Failed to deserialize json file"));
    }

    [Fact]
    public void A_new_day_empties_what_was_kept_for_the_day()
    {
        using var game = HeadlessGame.Start(setup => setup with { StartTime = new DateTimeOffset(2026, 3, 2, 23, 59, 0, TimeSpan.Zero) });
        Storage.Daily.Save("played", 1);
        SDKCore.InitSceneObject();
        Storage.Init();
        Assert.Equal(0, Storage.Daily.Load("played", 0));

        Storage.Daily.Save("played", 2);
        // With the scale at 0 the day must still end: 50 seconds lead to 23:59:50, and 12 more to
        // 00:00:02.
        game.Game.Clock.Scale = 0;
        game.Run(seconds: 50);
        Assert.Equal(2, Storage.Daily.Load("played", 0));
        game.Run(seconds: 12);
        Assert.Equal(0, Storage.Daily.Load("played", 0));

        Storage.Daily.Save("played", 3);
        // Going back a day empties the store too, so a different date is enough and it need not be
        // later.
        game.Game.Clock.SetNow(game.Game.Clock.Now.AddDays(-1));
        game.Run(seconds: 2);
        Assert.Equal(0, Storage.Daily.Load("played", 0));
    }
}
