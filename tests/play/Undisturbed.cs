using Blackjack;
using Engine;
using KestRune;

namespace Tests;

/// <summary>For games without a server that are about the table alone.</summary>
static class Undisturbed
{
    /// <summary>Starts the game with age verification off, which would otherwise log that its gate cannot be reached.</summary>
    public static void Begin(RunningGame game)
    {
        using var _ = game.Enter();
        SDK.AgeVerification = null;
        GameStart.Begin(game);
    }
}
