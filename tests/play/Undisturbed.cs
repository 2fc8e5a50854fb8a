using Blackjack;
using Engine;
using KestRune;

namespace Tests;

/// <summary>For games without a server that are about the table alone.</summary>
static class Undisturbed
{
    /// <summary>No age gate complains that it cannot be reached.</summary>
    public static void Begin(RunningGame game)
    {
        using var _ = game.Enter();
        SDK.AgeVerification = null;
        GameStart.Begin(game);
    }
}
