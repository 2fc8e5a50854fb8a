namespace Kestrune.AgeVerification;

/// <summary>Knows between which of three ages the player's lies.</summary>
public interface IAgeSignalProvider
{
    Task<AgeSignal> FetchAsync(int gate1, int gate2, int gate3, CancellationToken ct = default);
}
