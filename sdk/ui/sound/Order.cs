namespace Kestrune.Sound;

public enum Order
{
    Random = 0,
    Sequential = 1,
}
