/*
 * Holds what the builders share, the steps so far and the last strength, while subclasses decide
 * how a buzz, pause or ramp becomes steps. One instance makes many shapes in turn, so Register and
 * TriggerRaw both leave it reset.
 */
namespace KestRune.HapticFeedback;

/// <summary>Collects the steps of a shape, and hands it to the device.</summary>
public abstract class BaseShapeBuilder(IAndroidNativeWrapper helper) : IShapeBuilder
{
    protected AndroidShapeContainer ShapeContainer { get; } = new();

    /// <summary>The strength with which the shape ends so far.</summary>
    protected float LastScale { get; set; }

    public IHapticShape Register()
    {
        // The helper returns a plain id, which converts implicitly to a shape. The reset must come
        // after this, as it clears the container being registered.
        NativeCachedShape shape = helper.RegisterShape(ShapeContainer);
        Reset();
        return shape;
    }

    public virtual void Reset()
    {
        ShapeContainer.Reset();
        LastScale = 0;
    }

    public abstract IShapeBuilder Ramp(int duration, float startScale, float targetScale);

    /// <summary>
    /// Starts where the shape ends so far: after Buzz(100, 0.4f) it climbs from 0.4, on a fresh
    /// builder or after a pause from 0.
    /// </summary>
    public IShapeBuilder Ramp(int duration, float targetScale) => Ramp(duration, LastScale, targetScale);

    public abstract IShapeBuilder Buzz(int duration, float scale);

    public abstract IShapeBuilder Pause(int duration);

    public void TriggerRaw(int duration, float scale)
    {
        // Drops a half-built shape, which would otherwise play before this buzz.
        Reset();
        Buzz(duration, scale);
        helper.TriggerRaw(ShapeContainer);
        Reset();
    }

    protected static float Clamp(float scale) => Math.Clamp(scale, 0, 1);
}
