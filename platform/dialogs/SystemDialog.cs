namespace Platform;

/// <summary>A question of the system with one or two buttons; without a text for no there is only one.</summary>
public sealed record SystemDialog(string Title, string Message, string Yes, string? No)
{
    /// <summary>The callback for a dialog that the system itself opened. The game's dialogs are answered with a message instead.</summary>
    internal Action<bool>? Answered { get; init; }
}
