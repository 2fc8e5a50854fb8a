/*
 * Checks that chip sounds are spread out in time, by way of a sound device whose list of voices
 * can be read. A hand is bet, won and paid while further chips rain down, and the local ChipsHeard
 * steps the game frame by frame and counts the chip sounds of each.
 */
using Blackjack;
using Engine;
using Engine.Tests;
using Xunit;

namespace Tests.Table;

public sealed class TableSoundTests
{
    /// <summary>Clicks that start together add up, and the speakers cut them off.</summary>
    [Fact]
    public void Chips_that_come_together_are_heard_one_after_the_other()
    {
        string[] bet = ["250", "250", "250", "100", "50", "25", "10", "5"];
        var device = new RecordingDevice();
        using var game = HeadlessGame.Start(setup => setup with { SoundDevice = device, Arguments = ["--cards", "10,10,9,7"] });
        Undisturbed.Begin(game.Game);
        game.Play($"{string.Join('\n', bet.Select(static chip => $"tap Chip_{chip}"))}\ntap Deal\ntap Stand");

        // These rain down while the hand ends. Then the same bet is laid again.
        BlackjackApplication.Instance.AddChips(100_000, RewardOption.TwoPiles | RewardOption.DoubleChips, visualize: true);
        Assert.InRange(ChipsHeard(seconds: 2), 15, 30);
        // The bet laid again gives one sound for each of its 8 chips, so none may be swallowed.
        Assert.Equal(bet.Length, ChipsHeard(seconds: 4));

        int ChipsHeard(double seconds)
        {
            var heard = 0;
            for (var end = game.Game.Clock.GameSeconds + seconds; game.Game.Clock.GameSeconds < end;)
            {
                // Emptied before the frame, so that the count below holds only what this frame
                // started.
                device.Voices.Clear();
                game.Frame();
                var landed = device.Voices.Count(static voice => voice.Clip.StartsWith("chip-on-", StringComparison.Ordinal));
                Assert.InRange(landed, 0, 1);
                heard += landed;
            }

            return heard;
        }
    }
}
