/*
 * Turns InputData into the worker's input tensors, guided by the manifest. FillInputs walks the
 * manifest's inputs and picks the converter for each tensor's type, and Elements lays the features
 * out in the manifest's order. An element comes from InputData when a usable value is there,
 * otherwise from the feature's default. If neither can be converted, an exception ends the
 * filling, and tensors set before that one have already reached the worker.
 */
using Engine;
using static Kestrune.Ads.ModelManifest;

namespace Kestrune.Ads;

public sealed partial class ModelInference
{
    /// <exception cref="InvalidDataException">A feature has neither a value nor a default, or one of the wrong kind.</exception>
    public void FillInputs()
    {
        // Neither manifest nor Inputs can be null here, because Validate throws in the constructor
        // when one is missing.
        foreach (var (name, input) in manifest!.Inputs!)
        {
            var (type, count) = (TypeOf(name, input), input.Features.Length);
            // A model input of rank 1 gets a flat shape; any other rank gets a leading dimension
            // of 1, so 12 features become [1, 12].
            long[] shape = InputNamed(name).Shape.Count == 1 ? [count] : [1, count];
            logger.Verbose?.Log($"{Prefix} {type} tensor \"{name}\" size {count}");
            if (type == TensorType.Float) Worker.SetInput(name, Elements(input, static (_, _) => true, ConvertToFloat), shape);
            else Worker.SetInput(name, Elements(input, ValidStringValue, ConvertToInt), shape);
        }
    }

    /// <summary>
    /// Numbers from JSON defaults arrive as long or double. JSON has no literal for NaN, so a
    /// default can ask for it with the text "nan". Null tells Elements to throw.
    /// </summary>
    static float? ConvertToFloat(object value, FeatureMetadata _) => value switch
    {
        float number => number,
        int number => number,
        long number => number,
        double number => (float)number,
        "nan" => float.NaN,
        _ => null,
    };

    /// <summary>
    /// A long keeps only its low 32 bits: 4294967297 becomes 1. A float or double is not converted.
    /// </summary>
    static int? ConvertToInt(object value, FeatureMetadata feature) => value switch
    {
        int number => number,
        long number => unchecked((int)number),
        string text when feature.StringRemap?.TryGetValue(text, out var number) == true => number,
        _ => null,
    };

    /// <summary>A text that the mapping lacks is replaced by the default. A text for a feature without any mapping is an error.</summary>
    static bool ValidStringValue(object value, FeatureMetadata feature) =>
        value is not string text || feature.StringRemap?.ContainsKey(text) != false;

    T[] Elements<T>(InputMetadata input, Func<object, FeatureMetadata, bool> isUsable, Func<object, FeatureMetadata, T?> convert)
        where T : struct
    {
        var elements = new T[input.Features.Length];
        for (var i = 0; i < elements.Length; i++)
        {
            var feature = input.Features[i];
            var given = InputData.GetValueOrDefault(feature.Name);
            // Only the given value is tested with isUsable. A default goes straight to convert, so
            // a default text that the mapping lacks throws.
            var (value, kind) = given != null && isUsable(given, feature)
                ? (given, "value")
                : (feature.Default ?? throw NoInput(feature), "default value");
            elements[i] = convert(value, feature) ?? throw Unsupported(feature, i, kind, value);
            logger.Verbose?.Log($"{Prefix} Feature \"{feature.Name}\" index {i}: {kind} {elements[i]}");
        }

        logger.Verbose?.Log($"{Prefix} Tensor values [{string.Join(',', elements)}]");
        return elements;
    }

    InvalidDataException NoInput(FeatureMetadata feature)
    {
        logger.Warning?.Log($"{Prefix} Feature \"{feature.Name}\" has no value nor default value");
        return new($"No input for feature \"{feature.Name}\"");
    }

    InvalidDataException Unsupported(FeatureMetadata feature, int index, string kind, object value)
    {
        logger.Warning?.Log($"{Prefix} Feature \"{feature.Name}\" index {index}: unsupported {kind} {value} ({value.GetType().Name})");
        return new($"Unsupported {kind} {value} ({value.GetType().Name}) for feature \"{feature.Name}\"");
    }
}
