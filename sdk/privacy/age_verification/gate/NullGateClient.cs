namespace Kestrune.AgeVerification;

/// <summary>A gate for which the age matters nowhere.</summary>
public sealed class NullGateClient : IAgeVerificationGateClient
{
    public Task<AgeVerificationGateResponse> CallAsync(AgeVerificationGateRequest? request, CancellationToken ct = default) =>
        Task.FromResult(AgeVerificationGateResponse.Disabled);
}
