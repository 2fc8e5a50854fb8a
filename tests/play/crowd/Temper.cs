namespace Tests.Play;

/// <summary>How a random player behaves. Each temper finds other faults.</summary>
/// <param name="Mischief">The share of steps that have nothing to do with the errand.</param>
/// <param name="LongestWait">Seconds between two steps.</param>
/// <param name="Errands">The errands to choose from; one that is listed twice comes twice as often.</param>
sealed record Temper(double Mischief, double LongestWait, Errand[] Errands)
{
    static readonly Errand[] Everything =
    [
        Errand.Rounds, Errand.Rounds, Errand.Rounds, Errand.Challenge, Errand.Challenge,
        Errand.Shop, Errand.Quests, Errand.Lobby, Errand.Settings,
    ];

    public static readonly Temper[] All =
    [
        new(Mischief: 0.25, LongestWait: 3, Everything),

        // Presses again before anything has had time to open or close.
        new(Mischief: 0.5, LongestWait: 0.4, Everything),

        // Stays at the table until the shoe is shuffled, the ads begin and the chips run out.
        new(Mischief: 0.08, LongestWait: 1, [Errand.Rounds]),
        new(Mischief: 0.15, LongestWait: 1, Everything),
    ];
}
