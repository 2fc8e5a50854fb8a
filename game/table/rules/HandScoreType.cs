/// <summary>How basic strategy looks at a hand.</summary>
public enum HandScoreType
{
    Unknown = 0,
    Hard = 1,
    Soft = 2,
    Split = 3,
}
