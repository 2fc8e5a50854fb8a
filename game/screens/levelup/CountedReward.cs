/*
 * Multiplies the chips by a part, which LevelUpMotion drives from 0 to 1 through Counted, and
 * writes the result to the text component on the same object.
 */
using Engine;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Counts a number of chips up before the player's eyes.</summary>
public sealed class CountedReward : Component
{
    public static readonly Animated<float> Counted =
        Animated.Number<CountedReward>(static reward => reward.shown, static (reward, part) => reward.Show(part));

    long chips;
    /// <summary>
    /// Starts at the full amount, so chips set without an animation show completely.
    /// </summary>
    float shown = 1;

    public long Chips
    {
        get => chips;
        set
        {
            chips = value;
            Show(shown);
        }
    }

    void Show(float part)
    {
        shown = part;
        // The product is taken as a double because a float would turn 16,777,217 chips into
        // 16,777,216 even at part 1.
        Get<IShowsText>()!.Text = TextExtensions.GetDelimiterFormattedNumber((long)(chips * (double)part));
    }
}
