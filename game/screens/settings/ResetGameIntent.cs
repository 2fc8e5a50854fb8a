namespace Blackjack;

/// <summary>Where the question about starting over was opened, and whether the player has to wait.</summary>
/// <param name="SettingsScreen">Closes too when the player starts over.</param>
/// <param name="CooldownInSeconds">The time until the player may start over.</param>
public sealed record ResetGameIntent(SettingsScreen? SettingsScreen, int CooldownInSeconds);
