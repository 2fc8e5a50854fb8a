/*
 * Reports how a round ended, from the results of the player's hands: Reason boils them down to one
 * outcome, and Details spells them out in a text.
 */
using KestRune.Analytics;
using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <content>How a round ended.</content>
public sealed partial class BlackjackAnalytics
{
    public void LogGameEnd(GameResult[] results, bool insured, bool mercyActivated) =>
        Analytics.LogGameEnd(Reason(results), GameScreen, new()
        {
            ["details"] = Details(results, insured),
            ["mercy_activated"] = mercyActivated,
        });

    // A loss that the insurance paid for counts as a draw.
    static GameEndReason Reason(GameResult[] results)
    {
        // One won hand outweighs lost ones: Win with Lose is a win, Draw with Lose a draw.
        if (results.Any(result => result is GameResult.Win or GameResult.WinBlackjack)) return GameEndReason.Win;
        return results.All(result => result is GameResult.Lose or GameResult.LoseBust) ? GameEndReason.Lose : GameEndReason.Draw;
    }

    static string Details(GameResult[] results, bool insured)
    {
        var details = results.Length == 1 ? NameOf(results[0]) : "split_" + string.Join('_', results.Select(NameOf));
        // A lone LoseInsured already reads "insurance_win" and gets no suffix. Win and LoseBust
        // with insurance give "split_win_lose_bust_insured".
        return insured && results is not [GameResult.LoseInsured] ? details + "_insured" : details;
    }

    static string NameOf(GameResult result) => result switch
    {
        GameResult.Win => "win",
        GameResult.WinBlackjack => "win_blackjack",
        GameResult.Draw => "draw",
        GameResult.Lose => "lose",
        GameResult.LoseBust => "lose_bust",
        _ => "insurance_win",
    };
}
