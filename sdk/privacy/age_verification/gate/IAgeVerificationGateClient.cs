namespace Kestrune.AgeVerification;

/// <summary>Asks the gate. It throws only when it is cancelled; every other failure is reported in the response.</summary>
public interface IAgeVerificationGateClient
{
    Task<AgeVerificationGateResponse> CallAsync(AgeVerificationGateRequest? request, CancellationToken ct = default);
}
