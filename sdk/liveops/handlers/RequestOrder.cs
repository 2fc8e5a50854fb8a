namespace KestRune.LiveOps;

/// <summary>What becomes of a call to a handler that is busy.</summary>
public enum RequestOrder
{
    /// <summary>It is dropped.</summary>
    Interruption,

    /// <summary>It waits for its turn.</summary>
    Waiting,
}
