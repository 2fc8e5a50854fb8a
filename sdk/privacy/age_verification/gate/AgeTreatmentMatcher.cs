namespace Kestrune.AgeVerification;

/// <summary>Finds the treatment for a range of ages. In doubt it is the younger one.</summary>
public static class AgeTreatmentMatcher
{
    public static AgeTreatment? Match(IReadOnlyList<AgeTreatment>? treatments, AgeRange? range) =>
        range == null ? null : treatments?.FirstOrDefault(treatment => Overlaps(treatment, range.LowerBound, range.UpperBound));

    // A comparison with a missing bound is false, so such a bound never excludes.
    public static bool Overlaps(AgeTreatment treatment, int? lower, int? upper) => !(upper < treatment.From || treatment.To < lower);
}
