namespace Kestrune.AgeVerification;

/// <summary>A gate for which the age matters everywhere.</summary>
public sealed class AlwaysEnabledGateClient : IAgeVerificationGateClient
{
    public Task<AgeVerificationGateResponse> CallAsync(AgeVerificationGateRequest? request, CancellationToken ct = default) =>
        Task.FromResult(AgeVerificationGateResponse.Enabled);
}
