namespace Backend;

/// <summary>What a player has written to support.</summary>
/// <param name="Key">Made up by the form, so that a request which is sent twice is kept once.</param>
/// <param name="Fields">What the game adds about player and device, by the id of the field.</param>
public sealed record SupportRequest(
    int Number, DateTimeOffset ReceivedAt, string Key, string Message, string? Email, string? Name, Dictionary<long, string> Fields);
