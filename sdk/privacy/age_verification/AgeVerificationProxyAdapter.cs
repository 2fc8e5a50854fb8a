using Kestrune.AgeVerification;

namespace KestRune.AgeVerification;

/// <summary>Age verification as the SDK sees it. The service behind it is made at the start, when it is known which gate to ask.</summary>
public sealed class AgeVerificationProxyAdapter(Func<GateEndpointConfig?>? gateConfigSource) : IAgeVerification
{
    IAgeVerificationService? service;

    public bool IsAvailable => true;

    public IReadOnlyDictionary<string, string> CustomAttributes => service?.CustomAttributes ?? AgeVerificationService.EmptyAttrs;

    public Task ReadyAsync => service?.ReadyAsync ?? Task.CompletedTask;

    public void Prewarm() => AgeVerificationService.PrewarmPlatform();

    public Task InitializeAsync(CancellationToken ct = default) => (service ??= BuildService()).InitializeAsync(ct);

    public Task DecorateAsync(
        IDictionary<string, string> target,
        TimeSpan? timeout = null,
        string? targetUrl = null,
        bool fullPayload = false,
        CancellationToken ct = default) =>
        service?.DecorateAsync(target, timeout, targetUrl, fullPayload, ct) ?? Task.CompletedTask;

    IAgeVerificationService BuildService()
    {
        var (staging, forced) = (AgeVerificationDebug.StagingGate, AgeVerificationDebug.ForceGateEnabled);
        IAgeVerificationGateClient? gate = (staging ?? gateConfigSource?.Invoke()) is { Url.Length: > 0 } config
            ? new HttpAgeVerificationGateClient(config.Url, config.AppId, config.SignatureKey)
            : forced ? new AlwaysEnabledGateClient() : null;

        // What a tester's gate says must not outlive the test.
        return AgeVerificationService.Create(gate, useDecisionCache: staging == null && !forced);
    }
}
