/*
 * Checks the typed values that StoredSettingsEx keeps as text or integers in the game's settings,
 * by looking at the raw setting as well as at what is read back. It also covers unreadable values
 * and the renaming of keys.
 */
using Engine;
using KestRune;
using Xunit;

namespace Tests.Sdk;

public sealed class StoredSettingsTests
{
    [Fact]
    public void Values_come_back_as_they_went_in_and_nonsense_gives_the_default()
    {
        using var game = HeadlessGame.Start();
        var settings = game.Game.Settings;
        var time = new DateTime(2024, 3, 5, 14, 7, 9, DateTimeKind.Utc).AddTicks(1234567);
        // A local time goes in and is stored as UTC with all seven decimals, so no tick is lost
        // and the time zone does not matter.
        StoredSettingsEx.SetDateTime("time", time.ToLocalTime());
        Assert.Equal("2024-03-05T14:07:09.1234567Z", settings.GetText("time"));
        Assert.Equal((time, DateTimeKind.Utc), (StoredSettingsEx.GetDateTime("time", default), StoredSettingsEx.GetDateTime("time", default).Kind));

        StoredSettingsEx.SetDecimal("price", 1.50m);
        Assert.Equal(("1.50", 1.5m), (settings.GetText("price"), StoredSettingsEx.GetDecimal("price", "0.0")));

        settings.SetInt("flag", 2);
        settings.SetText("time", "yesterday");
        settings.SetText("list", "[1,");
        Assert.False(StoredSettingsEx.GetBool("flag", defaultValue: true));
        Assert.Equal(time, StoredSettingsEx.GetDateTime("time", time));
        Assert.Equal([7], StoredSettingsEx.GetObject<int[]>("list", [7]));
        // Three odd values give two log lines: the flag of 2 is simply read as false, without its
        // default of true.
        Assert.Equal(2, game.Lines.Count);
    }

    [Theory]
    [InlineData(1, null, 1)]
    [InlineData(1, 2, 2)]
    [InlineData(null, 2, 2)]
    public void A_renamed_value_replaces_none_that_is_there(int? old, int? current, int result)
    {
        using var game = HeadlessGame.Start();
        if (old is { } before) game.Game.Settings.SetInt("old", before);
        if (current is { } now) game.Game.Settings.SetInt("new", now);
        // The old key goes in each case, but its value moves only if the new key has none: 1 and 2
        // give 2.
        StoredSettingsEx.RenameIntKey("old", "new");
        Assert.Equal((false, result), (game.Game.Settings.Has("old"), game.Game.Settings.GetInt("new")));
    }
}
