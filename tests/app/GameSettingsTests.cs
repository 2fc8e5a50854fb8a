/*
 * Checks the player's settings and the round counts against a host that only writes down what it
 * is told. Switches becomes GameHost.Current before a test makes its GameSettings, so the calls
 * for sound, music and ambience land in Heard, while EventLog collects the reported events. A
 * second GameSettings object shows what the first one stored.
 */
using Blackjack;
using Engine;
using Xunit;

namespace Tests.App;

public sealed class GameSettingsTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly EventLog events = new();
    readonly Switches switches = new();

    public GameSettingsTests() => GameHost.Current = switches;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_switch_is_kept_applied_and_told_even_when_nothing_changes()
    {
        var settings = new GameSettings();
        // Making the object already applies the stored switches, in this order. Heard is emptied
        // afterwards so that only the changes below count.
        Assert.Equal(["sound True", "ambience True", "music True"], switches.Heard);
        switches.Heard.Clear();
        settings.Changed += () => switches.Heard.Add("changed");

        settings.MusicEnabled = false;
        // The same value again goes the whole way: host, Changed and event. Counting cards
        // concerns no switch of the host, so it gives only the last "changed".
        settings.MusicEnabled = false;
        settings.CardCountEnabled = false;
        Assert.Equal(["music False", "changed", "music False", "changed", "changed"], switches.Heard);
        Assert.Equal(["Settings_MusicOff", "Settings_MusicOff", "Settings_CardCount_Off"], events.Lines);

        settings = new GameSettings();
        Assert.Equal((true, false, false), (settings.SoundEnabled, settings.MusicEnabled, settings.CardCountEnabled));
    }

    [Fact]
    public void Starting_over_sets_the_switches_back_without_a_word()
    {
        var settings = new GameSettings { DealerHitSoft17 = true };
        // The handler is added after the initializer above has run its setter, which would
        // otherwise set it off.
        settings.Changed += () => Assert.Fail("Nobody should be told.");
        events.Lines.Clear();
        settings.ResetGameSettingsToDefault();
        Assert.False(settings.DealerHitSoft17);
        Assert.False(new GameSettings().DealerHitSoft17);
        Assert.Empty(events.Lines);
    }

    [Fact]
    public void Insurance_takes_both_the_player_and_the_table()
    {
        var settings = new GameSettings { Insurance = true };
        switches.TableConfig = new RegularGameTableConfig { InsuranceAvailable = false };
        Assert.False(settings.Insurance);
        // No setter runs between the two checks, so the answer is worked out from the current
        // table at each reading.
        switches.TableConfig = new RegularGameTableConfig { InsuranceAvailable = true };
        Assert.True(settings.Insurance);
    }

    [Fact]
    public void Rounds_of_today_are_counted_anew_for_whoever_comes_back_tomorrow()
    {
        var statistics = new GameStatistics { SessionGameCount = 5, TodayGameCount = 5 };
        // The statistics are never called directly here; as part of the scene they notice the
        // pause and the return.
        SceneObject.Create("Statistics", statistics);
        Leave(TimeSpan.FromHours(1));
        Assert.Equal(5, statistics.TodayGameCount);
        // The two absences add up to 13 hours. Only the count of the day goes back to 0; the
        // session goes on with 5.
        Leave(TimeSpan.FromHours(12));
        Assert.Equal((5, 0), (statistics.SessionGameCount, statistics.TodayGameCount));
    }

    void Leave(TimeSpan time)
    {
        game.Game.Lifecycle.SetPaused(true);
        // The clock jumps while the game is paused, so the return is the first moment at which the
        // absence can be noticed.
        game.Game.Clock.SetNow(game.Game.Clock.Now + time);
        game.Game.Lifecycle.SetPaused(false);
    }

    sealed class Switches : GameHost
    {
        public List<string> Heard { get; } = [];

        public override void SwitchSound(bool on) => Heard.Add($"sound {on}");

        public override void SwitchMusic(bool on) => Heard.Add($"music {on}");

        public override void SwitchAmbience(bool on) => Heard.Add($"ambience {on}");
    }
}
