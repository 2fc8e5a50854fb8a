namespace Blackjack;

/// <summary>Where the settings were opened.</summary>
/// <param name="OpenedInDailyChallenge">The challenge has rules of its own, which the player cannot change.</param>
public sealed record SettingsScreenIntent(bool OpenedInDailyChallenge);
