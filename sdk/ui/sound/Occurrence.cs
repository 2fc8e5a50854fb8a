namespace Kestrune.Sound;

/// <summary>What can happen to an object that has a sound.</summary>
[Flags]
public enum Occurrence
{
    None = 0,
    Enable = 1,
    Disable = 2,
    Down = 4,
    Release = 8,
    Click = 16,
}
