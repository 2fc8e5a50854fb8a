/*
 * Checks small independent helpers: weighted choice, ordinals, mail addresses, singletons, a
 * hand-moved clock, sequences, rectangles, chapter data and routines. The tests share no state
 * beyond the two singleton types at the end. Those that need scene objects, the device or the
 * game's chance start a headless game first.
 */
using Engine;
using KestRune;
using Kestrune.Platform.Extra;
using Xunit;

namespace Tests.Sdk;

public sealed class HelperTests
{
    [Fact]
    public void A_value_is_picked_as_often_as_its_weight_says()
    {
        // The fixed seed makes the picks repeatable.
        var picker = new WeightedRandom<string>(seed: 1);
        Assert.Null(picker.GetRandomValue());
        picker.AddWeightedValue(2, "rare");
        picker.AddWeightedValue(0, "never");
        picker.AddWeightedValue(6, "often");
        var picked = Enumerable.Range(0, 10_000).CountBy(_ => picker.GetRandomValue()!).ToDictionary();
        Assert.Equal(["often", "rare"], picked.Keys.Order());
        // The weights add up to 8, so the weight of 2 should win a quarter of 10,000 picks, about
        // 2,500. The range leaves 200 either way.
        Assert.InRange(picked["rare"], 2300, 2700);
    }

    /// <summary>
    /// The last digit decides, except for the teens: 22 is "22nd" but 112 is "112th". Negative
    /// numbers take "th".
    /// </summary>
    [Theory]
    [InlineData(0, "0th")]
    [InlineData(1, "1st")]
    [InlineData(22, "22nd")]
    [InlineData(103, "103rd")]
    [InlineData(112, "112th")]
    [InlineData(-1, "-1th")]
    public void Ordinals(int number, string text) => Assert.Equal(text, number.GetOrdinal());

    /// <summary>
    /// Parts that are null are left out together with their separators. Spaces and ampersands are
    /// escaped, because a bare &amp; in the body would begin another field.
    /// </summary>
    [Theory]
    [InlineData(null, null, "mailto:help@game")]
    [InlineData(null, "a b&c", "mailto:help@game?body=a%20b%26c")]
    [InlineData("Hi", "there", "mailto:help@game?subject=Hi&body=there")]
    public void A_letter_starts_with_what_is_known(string? subject, string? body, string address)
    {
        using var game = HeadlessGame.Start();
        Uri? opened = null;
        game.Game.Device.OpenWith = uri => opened = uri;
        EmailHelper.SendEmail("help@game", subject, body);
        Assert.Equal(address, opened?.OriginalString);
    }

    [Fact]
    public void The_newest_of_a_scene_counts_and_the_oldest_of_the_game()
    {
        using var game = HeadlessGame.Start();
        var plain = new[] { new Lamp(), new Lamp() };
        var lasting = new[] { new Clock(), new Clock() };
        // The order of creation matters: the second Lamp replaces the first as the instance, while
        // the second Clock is destroyed and the first one stays.
        foreach (var component in plain.Concat<Component>(lasting)) SceneObject.Create("Thing", component);
        Assert.Same(plain[1], Lamp.Instance);
        Assert.Same(lasting[0], Clock.Instance);
        Assert.Equal([true, false], lasting.Select(clock => clock.Exists()));
        Assert.Equal("Singleton 'Lamp' trying initialise twice!", Assert.Single(game.Lines).Text);

        plain[1].Object.Destroy();
        // Destroying the current Lamp frees its place, so a new one takes over without a second
        // warning.
        SceneObject.Create("Thing", plain[0] = new Lamp());
        Assert.Same(plain[0], Lamp.Instance);
        Assert.Single(game.Lines);
    }

    [Fact]
    public void A_clock_that_is_moved_by_hand_never_goes_back()
    {
        var clock = new Kestrune.Time.FakeTimeProvider { AutoAdvanceAmount = TimeSpan.FromDays(31) };
        // Each reading moves the clock on by 31 days, so the first gives 1 January 2000 and the
        // second 1 February.
        var (first, second) = (clock.GetUtcNow().DateTime, clock.GetUtcNow().DateTime);
        Assert.Equal(("2000-02-01", 1), (second.ToISODateString(), second.TotalMonth() - first.TotalMonth()));
        // The readings have already carried the clock past its start, so setting it there would
        // turn it back.
        Assert.Throws<ArgumentOutOfRangeException>(() => clock.SetUtcNow(clock.Start));
    }

    [Fact]
    public void Any_element_of_a_sequence_can_be_picked_and_none_of_an_empty_one()
    {
        using var game = HeadlessGame.Start();
        var picked = new SortedSet<char>();
        // With 100 picks from three letters, the chance that one is missing is far below one in a
        // billion.
        Enumerable.Range(0, 100).ForEach(_ => picked.Add("abc".RandomElement()));
        Assert.Equal("abc", string.Concat(picked));
        picked.ForEach((letter, index) => Assert.Equal("abc"[index], letter));
        Assert.Throws<InvalidOperationException>(() => "".RandomElement());
    }

    [Fact]
    public void A_rectangle_is_scaled_about_its_middle()
    {
        // The middle of the box is (30, 30). Doubled, it measures 80 by 40, so its corner moves to
        // 30 - 40 = -10 and 30 - 20 = 10. The next line does the same with a factor for each axis.
        Assert.Equal(new Box(-10, 10, 80, 40), new Box(10, 20, 40, 20).Scale(2));
        Assert.Equal(new Box(20, 0, 20, 60), new Box(10, 20, 40, 20).Scale(0.5f, 3));
    }

    [Fact]
    public void Chapters_are_read_with_their_rewards_and_level_files()
    {
        var config = JSON.Deserialize<KestRune.Models.ChaptersConfig<int>>("""
            { "chapters": [{ "levels_number": 20, "config": 7, "rewards": [{}] }, { "rewards": [] }, {}],
              "levels": [{ "from": 1, "to": 20, "sha256": "ab", "file": "first" }] }
            """)!;
        // A single reward counts even if it is an empty object, while an empty list and a missing
        // one both mean no rewards. Missing numbers read as 0.
        Assert.Equal([(20, 7, true), (0, 0, false), (0, 0, false)], config.Chapters!.Select(one => (one.LevelsCount, one.Config, one.HasRewards)));
        Assert.Equal([(1, 20, "ab", "first")], config.LevelPacks!.Select(pack => (pack.From, pack.To, pack.Hash, pack.FileUrl)));
    }

    [Fact]
    public void A_routine_without_an_object_of_its_own_is_played_frame_by_frame()
    {
        using var game = HeadlessGame.Start();
        var (runner, steps) = (new KestRune.Zendesk.RoutineRunner(), 0);
        SceneObject.Create("Runner", runner);
        runner.Launch(TwoSteps());
        // Launch runs the routine up to its first yield at once, before a frame has passed.
        Assert.Equal(1, steps);
        game.Run(seconds: 0.1);
        Assert.Equal(2, steps);

        IEnumerator<Wait?> TwoSteps()
        {
            steps++;
            yield return null;
            steps++;
        }
    }

    sealed class Lamp : SceneSingleton<Lamp>;

    sealed class Clock : PersistentSceneSingleton<Clock>;
}
