namespace KestRune.LiveOps;

/// <summary>A piggy bank's amounts together with the player's consent, which the server sends apart.</summary>
public sealed record OptInPiggyBankContainerLayoutValue(
    PiggyBankOptIn? PiggyBankOptIn,
    PiggyBankContainerLayoutValue PiggyBankContainerLayoutValue)
{
    internal bool OptInIsPending => PiggyBankOptIn is { Required: true, OptedIn: false };
}
