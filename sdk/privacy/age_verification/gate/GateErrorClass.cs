namespace Kestrune.AgeVerification;

/// <summary>Why no usable answer came.</summary>
public enum GateErrorClass
{
    None = 0,
    Timeout = 1,
    Network = 2,
    HttpError = 3,
    ParseError = 4,
    Unknown = 5,
}
