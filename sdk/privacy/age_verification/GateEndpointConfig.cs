namespace KestRune.AgeVerification;

/// <summary>The server that knows where the player's age matters.</summary>
/// <param name="SignatureKey">Proves to it that the question comes from the game.</param>
public sealed record GateEndpointConfig(string Url, string? AppId, string? SignatureKey);
