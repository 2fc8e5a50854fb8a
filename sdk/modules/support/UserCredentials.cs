namespace KestRune.Zendesk;

/// <summary>Who writes to support. It counts only when both are known.</summary>
public readonly record struct UserCredentials(string? UserName, string? UserEmail);
