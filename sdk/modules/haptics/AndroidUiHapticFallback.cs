/*
 * Builds and registers its shapes in the constructor and later plays them by id, so a trigger
 * builds nothing. It borrows the builder that AndroidFeedback also uses, and leaves it empty.
 */
namespace KestRune.HapticFeedback;

/// <summary>Imitates the named haptics with shapes, which are registered with the device once.</summary>
public sealed class AndroidUiHapticFallback : IAndroidUiHaptic
{
    const int Beat = 100;

    readonly IAndroidNativeWrapper helper;
    readonly Dictionary<HapticType, IHapticShape> shapes = [];

    public AndroidUiHapticFallback(IAndroidNativeWrapper helper, BaseShapeBuilder builder)
    {
        this.helper = helper;
        builder.Reset();
        // Register empties the builder, so each of these lines starts a new shape.
        shapes[HapticType.Selection] = builder.Buzz(Beat, 0.4f).Register();
        shapes[HapticType.ImpactLight] = builder.Buzz(Beat, 0.6f).Register();
        shapes[HapticType.ImpactMedium] = builder.Buzz(Beat, 0.8f).Register();
        shapes[HapticType.ImpactHeavy] = builder.Buzz(Beat, 1).Register();
        // Two full buzzes with a pause of 50 ms between them; the on-off builder lengthens its gap
        // by 100 ms instead, its shortest pause.
        var twice = builder.Buzz(Beat, 1).Pause(Beat / 2).Buzz(Beat, 1).Register();
        shapes[HapticType.Success] = shapes[HapticType.Warning] = shapes[HapticType.Failure] = twice;
    }

    public bool IsUiHapticSupported => false;

    public void TriggerHaptic(HapticType type)
    {
        // A type without a shape, such as ChipsWon, gives null here and plays nothing.
        if (shapes.GetValueOrDefault(type) is NativeCachedShape shape) helper.TriggerShape(shape);
    }
}
