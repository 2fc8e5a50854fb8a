namespace Kestrune.AgeVerification;

/// <summary>What an evaluation came to.</summary>
/// <param name="Data">The evidence; null when an earlier start has decided.</param>
/// <param name="CustomAttributes">The minimal set, for every request.</param>
/// <param name="InitCustomAttributes">The full set, which describes the whole evaluation.</param>
public readonly record struct AgeVerificationResult(
    AgeVerificationData? Data,
    IReadOnlyDictionary<string, string> CustomAttributes,
    IReadOnlyDictionary<string, string> InitCustomAttributes);
