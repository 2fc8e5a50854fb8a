/*
 * Turns a map from label to bounds into a sorted list, either from JSON text or from a map that
 * the gate client has already parsed.
 */
using Newtonsoft.Json;

namespace Kestrune.AgeVerification;

/// <summary>Reads the gate's treatments, the youngest first.</summary>
public static class AgeTreatmentParser
{
    public static IReadOnlyList<AgeTreatment> Empty => [];

    public static IReadOnlyList<AgeTreatment> Parse(string? treatmentsJson)
    {
        try
        {
            return FromMap(JsonConvert.DeserializeObject<Dictionary<string, TreatmentBody?>>(treatmentsJson ?? ""));
        }
        catch (JsonException error)
        {
            AgeLog.Logger.Warning?.Log($"[Gate] Failed to parse treatments — treating as none: {error.Message}");
            return Empty;
        }
    }

    /// <summary>
    /// AgeTreatmentMatcher takes the first overlap, so this order is what makes the younger
    /// treatment win. A missing lower bound sorts first, and entries without a body are dropped.
    /// </summary>
    public static IReadOnlyList<AgeTreatment> FromMap(IReadOnlyDictionary<string, TreatmentBody?>? map) => map == null ? Empty :
    [
        .. from entry in map
           let body = entry.Value
           where body != null
           orderby body.From ?? int.MinValue
           select new AgeTreatment(entry.Key, body.From, body.To),
    ];
}
