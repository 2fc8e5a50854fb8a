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
        var picker = new WeightedRandom<string>(seed: 1);
        Assert.Null(picker.GetRandomValue());
        picker.AddWeightedValue(2, "rare");
        picker.AddWeightedValue(0, "never");
        picker.AddWeightedValue(6, "often");
        var picked = Enumerable.Range(0, 10_000).CountBy(_ => picker.GetRandomValue()!).ToDictionary();
        Assert.Equal(["often", "rare"], picked.Keys.Order());
        Assert.InRange(picked["rare"], 2300, 2700);
    }

    [Theory]
    [InlineData(0, "0th")]
    [InlineData(1, "1st")]
    [InlineData(22, "22nd")]
    [InlineData(103, "103rd")]
    [InlineData(112, "112th")]
    [InlineData(-1, "-1th")]
    public void Ordinals(int number, string text) => Assert.Equal(text, number.GetOrdinal());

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
        foreach (var component in plain.Concat<Component>(lasting)) SceneObject.Create("Thing", component);
        Assert.Same(plain[1], Lamp.Instance);
        Assert.Same(lasting[0], Clock.Instance);
        Assert.Equal([true, false], lasting.Select(clock => clock.Exists()));
        Assert.Equal("Singleton 'Lamp' trying initialise twice!", Assert.Single(game.Lines).Text);

        plain[1].Object.Destroy();
        SceneObject.Create("Thing", plain[0] = new Lamp());
        Assert.Same(plain[0], Lamp.Instance);
        Assert.Single(game.Lines);
    }

    [Fact]
    public void A_clock_that_is_moved_by_hand_never_goes_back()
    {
        var clock = new Kestrune.Time.FakeTimeProvider { AutoAdvanceAmount = TimeSpan.FromDays(31) };
        var (first, second) = (clock.GetUtcNow().DateTime, clock.GetUtcNow().DateTime);
        Assert.Equal(("2000-02-01", 1), (second.ToISODateString(), second.TotalMonth() - first.TotalMonth()));
        Assert.Throws<ArgumentOutOfRangeException>(() => clock.SetUtcNow(clock.Start));
    }

    sealed class Lamp : SceneSingleton<Lamp>;

    sealed class Clock : PersistentSceneSingleton<Clock>;
}
