namespace Kestrune.Sound;

/// <summary>What a new effect does when another one of its group sounds.</summary>
public enum Behaviour
{
    /// <summary>The other one falls silent until the new one is over.</summary>
    Interrupt = 0,
    Overlap = 1,
    DoNotPlay = 2,
}
