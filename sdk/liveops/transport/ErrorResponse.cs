namespace KestRune.LiveOps;

/// <summary>A refusal. The client acts on none of its reasons, so none is kept.</summary>
public sealed class ErrorResponse;
