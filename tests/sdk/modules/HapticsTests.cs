/*
 * Checks which vibration a device gets for a haptic type, a ramp or a shape. The tests set the
 * maker and API level or pass a list of makers, let the factory create the feedback, and read the
 * recorded calls. A call reads "times / strengths" where strength can be set; otherwise it is a
 * list of times that alternates waits and buzzes, starting with a wait.
 */
using Engine;
using KestRune.HapticFeedback;
using Platform;
using Xunit;

namespace Tests.Sdk.Modules;

public sealed class HapticsTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start(setup => setup with { Arguments = ["--vibrator", "--vibrator_amplitude"] });

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Strengths are parts of 255: 0.4 is 102 and 0.6 is 153. Without them, a buzz is chopped into
    /// pulses: Failure is two bursts of 30 on and 5 off, and the 105 between them is the last 5
    /// plus a pause of 100.
    /// </summary>
    [Theory]
    [InlineData("SAMSUNG", 30, HapticType.Success, "system 4")]
    [InlineData("Google", 29, HapticType.Selection, "100 / 102")]
    [InlineData("Google", 29, HapticType.ImpactLight, "100 / 153")]
    [InlineData("Google", 29, HapticType.Warning, "100 50 100 / 255 0 255")]
    [InlineData("Google", 29, HapticType.ChipsWon, null)]
    [InlineData("Other", 34, HapticType.Selection, "0 15 8 15 8 15 8 15 8")]
    [InlineData("Other", 34, HapticType.ImpactMedium, "0 25 6 25 6 25 6")]
    [InlineData("Other", 34, HapticType.Failure, "0 30 5 30 105 30 5 30 5")]
    [InlineData("Google", 25, HapticType.Success, null)]
    public void Each_device_vibrates_as_well_as_it_can(string maker, int apiLevel, HapticType type, string? felt)
    {
        (HapticHelper.Manufacturer.Value, SystemVersion.ApiLevel.Value) = (maker, apiLevel);
        HapticFeedbackFactory.Create().Trigger(type);
        // Null means that nothing was felt; a second call would throw.
        Assert.Equal(felt, HapticHelper.Calls.SingleOrDefault());
    }

    /// <summary>
    /// 110 ms become three steps of 20 and a last one of 50 that takes the rest, at quarters of 255
    /// rounded up. With pulses, strength sets the ratio: 5 on and 10 off at the weakest, 30 on and
    /// 5 off at the strongest, and 7 counts as the strongest.
    /// </summary>
    [Theory]
    [InlineData(true, 110, 0, 1, "20 20 20 50 / 64 128 192 255")]
    [InlineData(true, 50, 0.4f, 0.4f, "100 / 102")]
    [InlineData(false, 199, 0, 7, "0 30 5 30 5 30 5 30 5 30 5")]
    [InlineData(false, 200, 0, 1, "0 5 10 5 9 6 9 8 9 11 8 14 8 19 7 24 6 30 5")]
    public void A_ramp_climbs_in_steps(bool amplitudes, int duration, float from, float to, string start)
    {
        var feedback = HapticFeedbackFactory.Create(amplitudes ? ["anymanufacturer"] : []);
        feedback.TriggerShape(feedback.BuildNewShape().Ramp(duration, from, to).Register());
        Assert.StartsWith(start, HapticHelper.Calls.Single());
    }

    [Fact]
    public void A_shape_of_the_game_lasts_as_long_as_it_says() => Assert.All(Enum.GetValues<HapticType>(), type =>
    {
        var feedback = HapticFeedbackFactory.Create(["anymanufacturer"]);
        var made = Blackjack.HapticShapeFactory.Create(feedback, type);
        feedback.TriggerShape(made.Shape);
        // Only the times before the slash are added up, waits included. Calls pile up over the
        // types, hence the last one.
        var felt = HapticHelper.Calls.Last().Split(" / ")[0].Split(' ').Sum(int.Parse);
        Assert.InRange(felt, made.DurationInMs - 20, made.DurationInMs + 100);
    });

    [Fact]
    public void Switching_off_stops_everything_for_good()
    {
        var feedback = HapticFeedbackFactory.Create();
        var shape = feedback.BuildNewShape().Pause(10).Buzz(1, 1).Register();
        feedback.TriggerShape(shape);
        feedback.TriggerRaw(1, 0);
        feedback.HapticFeedbackEnabled = false;
        feedback.TriggerShape(shape);
        feedback.TriggerRaw(1, 0);
        // A newly created feedback stays silent too, so the switch reaches further than the object
        // it was set on.
        HapticFeedbackFactory.Create().Trigger(HapticType.Success);
        Assert.Equal(["100 30 5", "0 5 10", "stop"], HapticHelper.Calls);
    }
}
