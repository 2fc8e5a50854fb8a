namespace Blackjack.Lobby;

/// <param name="Position">Of the table to show, counted from 1; without one, the table that was played last.</param>
/// <param name="Unlocking">That table opens before the player's eyes.</param>
public sealed record LobbyScreenIntent(int? Position = null, bool Unlocking = false);
