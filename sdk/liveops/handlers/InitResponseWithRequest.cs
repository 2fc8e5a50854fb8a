namespace KestRune.LiveOps;

/// <summary>The answer to the first call, and the request that it answers.</summary>
public sealed record InitResponseWithRequest(InitResponse InitResponse, LiveOpsRequest LiveOpsRequest);
