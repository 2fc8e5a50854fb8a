/*
 * Holds one script of ten rounds with a fixed deck, and plays it either headless for a test or in
 * a window that saves pictures. Both ways go through Start, which passes the deck as a launch
 * argument and begins the game without age verification. Deck and steps belong together: a card or
 * decision changed in one round shifts the cards of those after it.
 */
using Blackjack;
using Engine;

namespace Tests.Play;

/// <summary>Ten rounds in which everything happens once, while the window takes every shape.</summary>
static class TenRounds
{
    /// <summary>
    /// Player and dealer get cards in turn. Round one is A,K against 6,9, a blackjack. Round two is
    /// 10,9 against A,5, where the dealer draws 10 and 10 and busts at 26. Round three is 10,8
    /// against 10,8, a push.
    /// </summary>
    const string Cards = "A,6,K,9,10,A,9,5,10,10,10,10,8,8,10,7,6,10,K,8,6,8,10,3,K,10,6,5,5,10,K,10,10,A,9,K,10,10,8,9,10,6,10,9,10,10,7,10,10";

    const string Steps = """
        resize 1600x1000
        tap Chip_250
        wait 1
        picture 01-bet.png
        tap Deal
        wait 0.4
        picture 02-card-in-flight.png
        wait 4.4
        picture 03-blackjack.png

        tap Deal
        wait 1
        resize 900x1600
        wait 4
        picture 04-insurance.png
        tap InsureNo
        tap Stand
        wait 3.4
        picture 05-win.png

        tap Deal
        resize 540x960
        tap Stand
        wait 1
        picture 06-push.png
        resize 1600x1000
        wait 2.55
        picture 07-level-fills-up.png
        tap Claim

        tap Deal
        wait 2
        resize 1280x800
        tap Hit
        wait 1.5
        picture 08-bust.png

        tap Deal
        wait 5
        tap Hint
        wait 1
        picture 09-hint.png
        tap Split
        wait 3.5
        picture 10-split.png
        resize 900x1600
        wait 0.5
        picture 11-split.png
        tap Stand
        tap Stand

        wait 10
        tap Deal
        resize 1600x1000
        tap Double
        wait 1.2
        picture 12-double.png

        tap Deal
        tap InsureYes
        wait 1
        resize 540x960
        wait 2
        picture 13-dealer-has-blackjack.png

        tap Deal
        resize 1280x800
        tap Stand

        tap AutoDeal
        tap Stand
        wait 10
        resize 900x1600
        wait 2
        picture 14-auto-deal.png
        tap StopAutoDeal
        tap Stand
        wait 10
        expect Credits 4,385
        """;

    /// <summary>In a window; the pictures are for somebody to look at.</summary>
    public static int Show(string folder)
    {
        Directory.CreateDirectory(folder);
        using var window = new WindowHost("Blackjack", new(1600, 1000)) { FullSpeed = true };
        // Declared after the window, the game is disposed before it, while the graphics it borrows
        // still exist.
        using var game = Start(window);
        // Only the picture steps change: with the folder "out", the first one saves to
        // out/01-bet.png.
        var failure = window.Play(game.Game, Script.Parse(Steps.Replace("picture ", $"picture {folder}/", StringComparison.Ordinal)));
        Console.WriteLine(failure ?? $"The pictures are in {folder}.");
        return failure == null ? 0 : 1;
    }

    /// <summary>
    /// The caller owns the returned game and must dispose it; it stays open so that its journal can
    /// be read.
    /// </summary>
    public static HeadlessGame Play()
    {
        var game = Start(window: null);
        game.Play(Steps);
        return game;
    }

    static HeadlessGame Start(WindowHost? window)
    {
        var game = HeadlessGame.Start(setup => setup with { Arguments = ["--cards", Cards], Graphics = window?.Graphics ?? setup.Graphics });
        Undisturbed.Begin(game.Game);
        return game;
    }
}
