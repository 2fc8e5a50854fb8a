namespace Platform;

/// <summary>A notification that the game has left with the system.</summary>
/// <param name="FireTime">As the player's clock will show it, unless its kind is UTC.</param>
public sealed record LocalNotification(int Id, string? Channel, string? Title, string? Text, DateTime FireTime)
{
    public TimeSpan? RepeatInterval { get; init; }

    public string? SmallIcon { get; init; }

    public string? LargeIcon { get; init; }

    /// <summary>For the badge on the game's icon.</summary>
    public int Number { get; init; }

    /// <summary>Comes back to the game as it is.</summary>
    public string? IntentData { get; init; }
}
