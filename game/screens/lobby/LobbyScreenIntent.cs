namespace Blackjack.Lobby;

/// <summary>Which table the lobby opens at.</summary>
/// <param name="Position">The position of the table to show, counted from 1; without one, the table that was played last.</param>
/// <param name="Unlocking">Plays the unlocking animation of that table.</param>
public sealed record LobbyScreenIntent(int? Position = null, bool Unlocking = false);
