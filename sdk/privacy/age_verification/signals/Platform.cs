namespace Kestrune.AgeVerification;

/// <summary>The kinds of system that the gate tells apart.</summary>
public enum Platform
{
    Other = 0,
    Ios = 1,
    Android = 2,
}
