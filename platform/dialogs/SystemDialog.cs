namespace Platform;

/// <summary>A question of the system with one or two buttons; without a text for no there is only one.</summary>
public sealed record SystemDialog(string Title, string Message, string Yes, string? No)
{
    /// <summary>Hears the answer to a question of the system's own. Those of the game are answered with a message.</summary>
    internal Action<bool>? Answered { get; init; }
}
