namespace Blackjack;

/// <param name="SettingsScreen">Closes too when the player starts over.</param>
/// <param name="CooldownInSeconds">Until the player may.</param>
public sealed record ResetGameIntent(SettingsScreen? SettingsScreen, int CooldownInSeconds);
