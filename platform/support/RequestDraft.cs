namespace Platform;

/// <summary>A request as far as the player has written it.</summary>
sealed record RequestDraft(Guid Key, string Email, string Message);
