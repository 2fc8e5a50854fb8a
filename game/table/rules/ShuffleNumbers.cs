using Engine;

namespace Blackjack;

/// <summary>
/// Random places for one shuffle. A shoe takes thousands of them, so they come from a small generator of their own, started
/// from the game's chance.
/// </summary>
struct ShuffleNumbers
{
    ulong state;

    public static ShuffleNumbers Start()
    {
        var chance = RunningGame.Current.Chance;
        return new ShuffleNumbers { state = ((ulong)(uint)chance.Int(int.MaxValue) << 32) | (uint)chance.Int(int.MaxValue) };
    }

    /// <summary>A whole number from 0 up to, but not including, <paramref name="end"/>.</summary>
    public int Below(int end)
    {
        state += 0x9E3779B97F4A7C15;
        var mixed = (state ^ (state >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return (int)(((mixed >> 32) * (ulong)end) >> 32);
    }
}
