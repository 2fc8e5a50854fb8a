namespace KestRune.HapticFeedback;

/// <summary>The shape that is built on a device which cannot vibrate: it has no steps.</summary>
sealed class EmptyShape : IShapeBuilder, IHapticShape
{
    public IShapeBuilder Buzz(int duration, float scale) => this;

    public IShapeBuilder Pause(int duration) => this;

    public IShapeBuilder Ramp(int duration, float targetScale) => this;

    public IShapeBuilder Ramp(int duration, float startScale, float targetScale) => this;

    public IHapticShape Register() => this;
}
