namespace KestRune.HapticFeedback;

/// <summary>Composes a vibration of its own. Durations are in milliseconds, strengths from 0 to 1.</summary>
public interface IShapeBuilder
{
    IShapeBuilder Buzz(int duration, float scale);

    IShapeBuilder Pause(int duration);

    IShapeBuilder Ramp(int duration, float targetScale);

    IShapeBuilder Ramp(int duration, float startScale, float targetScale);

    IHapticShape Register();
}
