/*
 * Serves as builder and shape at once: each step ignores its arguments and returns the same
 * object, so chained calls work and collect nothing.
 */
namespace KestRune.HapticFeedback;

sealed class NoShape : IShapeBuilder, IHapticShape
{
    public IShapeBuilder Buzz(int duration, float scale) => this;

    public IShapeBuilder Pause(int duration) => this;

    public IShapeBuilder Ramp(int duration, float targetScale) => this;

    public IShapeBuilder Ramp(int duration, float startScale, float targetScale) => this;

    public IHapticShape Register() => this;
}
