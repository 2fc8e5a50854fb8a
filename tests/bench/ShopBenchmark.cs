using System.Diagnostics;
using Blackjack;

namespace Tests.Bench;

/// <summary>How long the player waits from the tap on the shop's button until the prices are drawn, the first time in a run.</summary>
public sealed class ShopBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure()
    {
        using var game = new GameInWindow(stepped: false);
        game.Play("tap Chip_25", "wait 2");

        // Timing starts when the shop is pushed, since a tap counts only when the button is released.
        var (watch, navigation) = (new Stopwatch(), BlackjackApplication.Navigation);
        navigation.ScreenPushed += _ => watch.Start();
        game.Play("tap AddCoins");
        game.PlayWhile(() => navigation.Stack[^1] is ShopScreen { ProductListView.Content.Object.ActiveInTree: false });
        if (navigation.Stack[^1] is not ShopScreen) throw new InvalidOperationException("The shop did not open.");
        yield return new("shop_open", watch.Elapsed.TotalSeconds, "s");
    }
}
