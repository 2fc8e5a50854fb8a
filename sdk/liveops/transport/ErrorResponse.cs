namespace KestRune.LiveOps;

/// <summary>The server's error answer. The client acts on none of its reasons, so it has no members.</summary>
public sealed class ErrorResponse;
