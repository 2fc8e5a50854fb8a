namespace Kestrune.AgeVerification;

/// <summary>Asks the gate. Only calling it off throws: every other trouble is an answer of its own.</summary>
public interface IAgeVerificationGateClient
{
    Task<AgeVerificationGateResponse> CallAsync(AgeVerificationGateRequest? request, CancellationToken ct = default);
}
