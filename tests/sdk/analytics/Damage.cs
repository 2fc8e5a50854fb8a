namespace Tests.Sdk.Analytics;

/// <summary>What a power cut or a bad disk can make of a queue's file.</summary>
public enum Damage
{
    AllZeros,
    RecordsZero,
    TextZero,
    CutShort,
    Emptied,
    WrongCount,
}
