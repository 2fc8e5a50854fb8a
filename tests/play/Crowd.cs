namespace Tests.Play;

/// <summary>Random players, each with a game of their own.</summary>
static class Crowd
{
    /// <summary>Tells what any of them has seen; whoever meets a fault throws it.</summary>
    public static IReadOnlySet<string> Play(int players, int roundsEach) =>
        Enumerable.Range(1, players).AsParallel().SelectMany(seed => PlayOne(seed, roundsEach)).ToHashSet();

    /// <summary>Plays for an hour or so, to find what happens only once in ten thousand rounds.</summary>
    public static int Soak()
    {
        const int Players = 200;
        const int RoundsEach = 500;
        Play(Players, RoundsEach);
        Console.WriteLine($"rounds_without_fault: {Players * RoundsEach} rounds");
        return 0;
    }

    static IReadOnlySet<string> PlayOne(int seed, int rounds)
    {
        using var player = new RandomPlayer(seed);
        try
        {
            player.Play(rounds);
        }
        catch (Exception error)
        {
            throw new InvalidOperationException($"Player {seed} met a fault.", error);
        }

        return player.Seen;
    }
}
