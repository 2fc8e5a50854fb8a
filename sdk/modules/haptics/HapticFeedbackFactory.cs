/*
 * Asks the device for a vibrator, for strength control and for its API level, and puts together
 * the parts that fit. The parts share one wrapper, and AndroidFeedback shares its builder with the
 * fallback haptics. Each choice is logged.
 */
namespace KestRune.HapticFeedback;

/// <summary>Chooses the best way to vibrate that the device at hand has.</summary>
public static class HapticFeedbackFactory
{
    /// <summary>
    /// In the list of makers this accepts any device, but strength control must still be reported
    /// by the device itself.
    /// </summary>
    public const string AnyManufacturer = "AnyManufacturer";
    public const int MinUiHapticApiLevel = 30;

    /// <summary>The makers whose devices really vibrate as strongly as they are told.</summary>
    public static readonly IReadOnlyList<string> DefaultValidManufacturers = ["Google", "Samsung"];

    public static IHapticFeedback Create(IReadOnlyList<string>? validManufacturers = null)
    {
        var wrapper = new AndroidNativeWrapper();
        if (!wrapper.IsHapticSupported)
        {
            Say("There is no support haptic feedback");
            return new NoFeedback();
        }

        // Null takes the default makers, while an empty list accepts none. Strength control is
        // asked for only once the maker has passed.
        var amplitudes = IsTrusted(wrapper.Manufacturer, validManufacturers ?? DefaultValidManufacturers) && wrapper.IsAmplitudeSupported;
        Say(amplitudes ? "Using vibration with amplitude" : "Using vibration without amplitude");
        BaseShapeBuilder builder = amplitudes ? new ShapeBuilderAmplitude(wrapper) : new ShapeBuilderOffOnIntervals(wrapper);

        // Both conditions count: an accepted device with strength control at level 29 gets the
        // amplitude builder but the fallback haptics.
        var systemsOwn = amplitudes && wrapper.ApiLevel >= MinUiHapticApiLevel;
        Say(systemsOwn ? "Using UI haptics" : "Using UI haptics fallback");
        // The fallback registers its shapes while it is constructed, so the builder is empty again
        // when AndroidFeedback gets it.
        return new AndroidFeedback(wrapper, builder, systemsOwn ? new AndroidUiHaptic(wrapper) : new AndroidUiHapticFallback(wrapper, builder));
    }

    static bool IsTrusted(string maker, IReadOnlyList<string> makers)
    {
        Say($"Manufacturer: {maker}");
        if (makers.Contains(AnyManufacturer, StringComparer.OrdinalIgnoreCase))
        {
            Say("Testing any manufacturer");
            return true;
        }

        // Compares whole names without regard to case: "samsung" matches "Samsung", but a longer
        // name that contains it does not.
        var trusted = makers.Contains(maker, StringComparer.OrdinalIgnoreCase);
        Say(trusted ? "Manufacturer is valid" : "Manufacturer is not valid");
        return trusted;
    }

    static void Say(string message) => Logger.Log($"[RORIDU][Haptic] {message}");
}
