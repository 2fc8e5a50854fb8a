namespace Kestrune.AgeVerification;

/// <summary>May have asked the gate already.</summary>
public interface INativeGateResultProvider
{
    Task<NativeGateResult?> TryGetResultAsync(CancellationToken ct = default);
}
