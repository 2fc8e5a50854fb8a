/*
 * Bundles a metric's text and number with optional extra entries in one dictionary, from which
 * StringValue and FloatValue read them back. The shorter constructors fill the absent half with
 * null or 0.
 */
namespace Kestrune.Telemetry;

/// <summary>What a collector has to say about a metric: a text, a number, and whatever else belongs to them.</summary>
public sealed class MetricParameters
{
    public const string PlacementKey = "placement";

    const string StringKey = "string_value";
    const string FloatKey = "float_value";

    public MetricParameters(string? stringValue, float floatValue, Dictionary<string, object?>? extra = null)
    {
        extra ??= [];
        // The caller's dictionary is itself written to and kept, and entries it had under these
        // two keys are replaced.
        extra[StringKey] = stringValue;
        extra[FloatKey] = floatValue;
        Values = extra;
    }

    public MetricParameters(float floatValue, Dictionary<string, object?>? extra = null)
        : this(null, floatValue, extra)
    {
    }

    public MetricParameters(string? stringValue, Dictionary<string, object?>? extra = null)
        : this(stringValue, 0, extra)
    {
    }

    public IReadOnlyDictionary<string, object?> Values { get; }

    public string? StringValue => (string?)Values[StringKey];

    /// <summary>
    /// The cast unboxes and needs exactly a float, which the constructor's parameter type ensures.
    /// </summary>
    public float FloatValue => (float)Values[FloatKey]!;

    public override string ToString() => string.Join(", ", Values.Select(static entry => $"{entry.Key}: \"{entry.Value}\""));
}
