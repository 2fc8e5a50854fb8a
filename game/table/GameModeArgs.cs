namespace Blackjack;

/// <summary>How the player came to a table.</summary>
public sealed record GameModeArgs
{
    /// <summary>By opening a notification.</summary>
    public bool Push { get; init; }

    public string? Source { get; init; }
}
