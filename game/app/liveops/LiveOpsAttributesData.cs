using Newtonsoft.Json;

namespace Blackjack;

/// <summary>The player's last days, today first.</summary>
public sealed class LiveOpsAttributesData
{
    public const int Days = 30;

    [JsonProperty("days_play")]
    public bool[] DaysPlay
    {
        get;
        set => field = Shifted(value, 0);
    } = new bool[Days];

    [JsonProperty("days_hands")]
    public int[] DaysHand
    {
        get;
        set => field = Shifted(value, 0);
    } = new int[Days];

    /// <summary>Moves the history on by days on which nobody played.</summary>
    public void Shift(int days)
    {
        DaysPlay = Shifted(DaysPlay, days);
        DaysHand = Shifted(DaysHand, days);
    }

    // The result always has thirty days, however many were stored.
    static T[] Shifted<T>(T[]? history, int days) =>
        [.. Enumerable.Range(0, Days).Select(day => (history ?? []).ElementAtOrDefault(day - days)!)];
}
