namespace Platform;

/// <summary>How a source of ads behaves.</summary>
public enum AdConduct
{
    Fills,
    NoFill,
    FailsToShow,

    /// <summary>It has no token with which to bid in an auction.</summary>
    NoToken,

    /// <summary>It starts, and then answers no request.</summary>
    Silent,

    NeverStarts,

    /// <summary>Asking it for an ad throws, as a call into the system can.</summary>
    Throws,
}
