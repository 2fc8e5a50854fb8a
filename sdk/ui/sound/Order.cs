namespace Kestrune.Sound;

/// <summary>How a player of sound effects picks the next one.</summary>
public enum Order
{
    Random = 0,
    Sequential = 1,
}
