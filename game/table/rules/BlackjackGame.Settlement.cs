/*
 * Ends a round by comparing hands, crediting the player and raising the events that the table
 * follows. Naturals have their own paths, while other rounds go through CheckAllPlayerHands, which
 * settles hand by hand. All paths finish in EndRound, which grants the experience and reports the
 * results. Stakes have already left the player's credit, so a win pays back stake and winnings, a
 * draw only the stake, and a loss changes nothing.
 */
using KestRune;

namespace Blackjack;

/// <content>Decides each hand and pays it.</content>
public sealed partial class BlackjackGame
{
    void SettleTwoNaturals()
    {
        // Only the first hand counts here, and EndRound receives a single result.
        var hand = Player.Hands[0];
        PeekDealerSecondCard?.SafeInvoke(Dealer.Hand!);
        FlipUpSecondDealerCard();
        HandPush?.SafeInvoke(hand);
        ChipsMoved?.SafeInvoke(hand, ChipsDestination.Player);
        UpdatePlayerCredit(hand.Bet, "game_end", "draw", Insured);
        EndRound([GameResult.Draw]);
    }

    void PayNatural()
    {
        var hand = Player.Hands[0];
        if (Dealer.NeedToPeekSecondCard) PeekDealerSecondCard?.SafeInvoke(Dealer.Hand!);
        FlipUpSecondDealerCard();

        // At 3 to 2 a bet of 100 wins 150, and 250 are credited below, since the stake comes back
        // too.
        var winnings = BlackjackPayout.Of(CurrentBet);
        Blackjack?.SafeInvoke(hand, winnings);
        ChipsWon?.SafeInvoke(hand, winnings);
        UpdatePlayerCredit(winnings + CurrentBet, "game_end", "win_blackjack", insured: false);
        EndRound([GameResult.WinBlackjack]);
    }

    /// <summary>The dealer looks at the hole card where it could make a natural, and settles at once when it does.</summary>
    bool IsDealerHasNaturalBlackjack(bool insure)
    {
        if (Dealer.NeedToPeekSecondCard) PeekDealerSecondCard?.SafeInvoke(Dealer.Hand!);
        // False means that the round goes on; true means that it has been settled and ended.
        if (!Dealer.HasNaturalBlackjack) return false;

        FlipUpSecondDealerCard();
        if (insure)
        {
            // An insurance of 50 at 2 to 1 wins 100, so 150 are credited. The main bet is settled
            // separately afterwards.
            var winnings = InsurancePayout.Of(Player.Insurance);
            UpdatePlayerCredit(Player.Insurance + winnings, "game_end", "insurance_win", insured: false);
            WonInsurance?.SafeInvoke(winnings);
        }

        CheckAllPlayerHands();
        return true;
    }

    void CheckAllPlayerHands()
    {
        var results = new GameResult[Player.Hands.Count];
        // Groups the credit changes of all hands into one save, which is closed before the round's
        // end is announced.
        using (playerProfile.InOneSave())
        {
            for (var i = 0; i < results.Length; i++) results[i] = Settle(Player.Hands[i]);
        }

        EndRound(results);
    }

    GameResult Settle(PlayerHand hand)
    {
        // The stake of a busted hand went to the dealer when it busted.
        if (hand.IsBusted) return GameResult.LoseBust;

        PlayerHandSelected?.SafeInvoke(hand);
        var score = hand.Score;
        var dealerScore = Dealer.Hand!.Score;
        // Equality is tested first, so the comparisons below deal only with different scores.
        if (score == dealerScore)
        {
            HandPush?.SafeInvoke(hand);
            ChipsMoved?.SafeInvoke(hand, ChipsDestination.Player);
            UpdatePlayerCredit(hand.Bet, "game_end", "draw", Insured);
            return GameResult.Draw;
        }

        // A dealer above MaxScore has busted: 22 against 18 skips this branch and the hand wins.
        if (dealerScore > score && dealerScore <= MaxScore)
        {
            HandLost?.SafeInvoke(hand);
            ChipsMoved?.SafeInvoke(hand, ChipsDestination.Dealer);
            return Dealer.HasNaturalBlackjack && Insured ? GameResult.LoseInsured : GameResult.Lose;
        }

        var winnings = hand.Bet;
        HandWon?.SafeInvoke(hand, winnings);
        ChipsWon?.SafeInvoke(hand, winnings);
        UpdatePlayerCredit(winnings + hand.Bet, "game_end", "win", Insured);
        return GameResult.Win;
    }

    void EndRound(GameResult[] results)
    {
        // The override replaces the experience gathered in the round; it is not added to it.
        if (playerProfile.OverrideXpReward > 0) gainedXp = playerProfile.OverrideXpReward;
        playerProfile.EarnXp(gainedXp);
        XpGained?.SafeInvoke(gainedXp);
        // Cleared before GameEnded is raised, so the next round starts counting from zero.
        gainedXp = 0;
        GameEnded?.SafeInvoke(results, Insured);
    }
}
