/*
 * Builds and registers a new shape on each call, and pairs it with a priority from 0 to 3 and its
 * length. Types without a case of their own, such as ImpactLight and Warning, get the short
 * default buzz.
 */
using KestRune.HapticFeedback;

namespace Blackjack;

/// <summary>Makes the game's own vibration patterns, for devices whose built-in ones are poor.</summary>
public static class HapticShapeFactory
{
    public static HapticShapeWithPriority Create(IHapticFeedback hapticFeedback, HapticType hapticType)
    {
        var shape = hapticFeedback.BuildNewShape();
        // The last number must equal the sum of the steps, as nothing computes it: Success takes
        // 500 + 500 + 100 + 100 + 100 = 1300 ms.
        return hapticType switch
        {
            HapticType.ImpactMedium => new(shape.Buzz(50, 0.6f).Register(), 1, 50),
            HapticType.ImpactHeavy => new(shape.Buzz(100, 1).Register(), 2, 100),
            HapticType.Success => new(shape.Ramp(500, 0.5f).Pause(500).Buzz(100, 0.5f).Pause(100).Buzz(100, 1).Register(), 3, 1300),
            HapticType.Failure => new(shape.Ramp(500, 1, 0).Pause(500).Buzz(100, 0).Register(), 3, 1100),
            HapticType.ChipsWon => new(shape.Buzz(100, 0.2f).Pause(350).Ramp(350, 0, 0.3f).Buzz(100, 0.3f).Register(), 2, 900),
            _ => new(shape.Buzz(40, 0.2f).Register(), 0, 40),
        };
    }
}
