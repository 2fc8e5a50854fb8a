namespace Blackjack;

/// <summary>The controls around a table.</summary>
public enum MainScreenButton
{
    Clear = 0,
    Deal = 1,
    Hit = 2,
    Stand = 3,
    Split = 4,
    Double = 5,
    InsureYes = 6,
    InsureNo = 7,
    Hint = 8,

    /// <summary>Back to the chips, to change the bet.</summary>
    ChipStack = 9,
}
