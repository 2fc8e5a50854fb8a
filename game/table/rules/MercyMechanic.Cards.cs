/*
 * Tilts the round towards the player by changing which cards come next. It works on the live shoe,
 * so each check must run before the cards it concerns are dealt; the two for the first deal expect
 * all four cards still in the shoe. Later checks look at the front card, or exchange the dealer's
 * hole card for one from the shoe. An unwanted card goes back at a random place, so the shoe keeps
 * its size, and a search that runs out of tries leaves the last arrangement standing.
 */
using KestRune;
using Kestrune.Logging;

namespace Blackjack;

/// <content>
/// Rearranges the shoe. The first deal takes its cards 0 (player), 1 (dealer, face up), 2 (player) and 3 (dealer, face down). Each
/// search for a better card gives up after as many tries as there are other cards.
/// </content>
public sealed partial class MercyMechanic
{
    /// <summary>
    /// Also the smallest count without a spare card: with four or fewer in the shoe there is
    /// nothing to exchange.
    /// </summary>
    const int FirstAfterDeal = 4;

    List<Card> Cards => game.Deck.Cards;

    void PreventDealersBlackjack()
    {
        var info = Log.Logger.Info;
        if (Cards.Count <= FirstAfterDeal)
        {
            info?.Log("[BJ-GAMEPLAY] Mercy: Dealer's Blackjack prevention Skipped! Reasons: Deck is empty.");
            return;
        }

        var isNatural = (Cards[1].Rank == Rank.Ace && Cards[3].Value == 10) || (Cards[3].Rank == Rank.Ace && Cards[1].Value == 10);
        if (!isNatural) return;

        // The ace is the card to replace: beside a ten, any other card makes 20 at most.
        var ace = Cards[1].Rank == Rank.Ace ? 1 : 3;
        for (var tries = Cards.Count - 1; tries > 0; tries--)
        {
            if (Cards[FirstAfterDeal].Rank != Rank.Ace)
            {
                info?.Log(
                    $"[BJ-GAMEPLAY] Mercy: Dealer's Blackjack prevented. {Cards[ace]} was replaced with {Cards[FirstAfterDeal]}");
                SwitchCards(ace, FirstAfterDeal, FirstAfterDeal);
                return;
            }

            // The place is drawn from the same index onwards, so the rejected card may come
            // straight back and use up another try.
            MoveCardToRandomPosition(FirstAfterDeal, FirstAfterDeal);
        }
    }

    void PreventPlayerSplit()
    {
        var info = Log.Logger.Info;
        if (Cards.Count <= FirstAfterDeal)
        {
            info?.Log("[BJ-GAMEPLAY] Mercy: Player's Split prevention Skipped! Reasons: Deck is empty.");
            return;
        }

        // Compared by value, as Hand.CanSplit does, so a king and a ten count as a pair.
        if (Cards[0].Value != Cards[2].Value) return;

        for (var tries = Cards.Count - 1; tries > 0; tries--)
        {
            // Card 2 has the same value as card 0, so differing from card 0 is enough to break the
            // pair.
            if (Cards[FirstAfterDeal].Value != Cards[0].Value)
            {
                info?.Log($"[BJ-GAMEPLAY] Mercy: Player's Split prevented. {Cards[0]} was replaced with {Cards[FirstAfterDeal]}.");
                SwitchCards(0, FirstAfterDeal, FirstAfterDeal);
                return;
            }

            MoveCardToRandomPosition(FirstAfterDeal, FirstAfterDeal);
        }
    }

    void PreventPlayerBust(int hardScore)
    {
        var info = Log.Logger.Info;
        if (Cards.Count == 0)
        {
            info?.Log("[BJ-GAMEPLAY] Mercy: Player's Bust prevention Skipped! Reasons: Deck is empty.");
            return;
        }

        var first = Cards[0];
        // Below 12 no card can bust the hand, as 11 + 10 = 21, and from 17 up the draw is left to
        // chance. With 15, a six makes 21 and stays, while a seven makes 22 and starts the search.
        if (hardScore is < 12 or > 16 || hardScore + first.Value <= Hand.MaxScore)
        {
            info?.Log(
                "[BJ-GAMEPLAY] Mercy: Player's Bust prevention Skipped! Reasons: Player Score < 12 or >= 17 or Player Score <= 21.");
            return;
        }

        // The first pass meets the card already refused above and just moves it away. After that,
        // a fitting card is left in front, where the next deal takes it.
        for (var tries = Cards.Count - 1; tries > 0; tries--)
        {
            if (hardScore + Cards[0].Value <= Hand.MaxScore)
            {
                info?.Log($"[BJ-GAMEPLAY] Mercy: Player's Bust prevented. {first} was replaced with {Cards[0]}");
                return;
            }

            MoveCardToRandomPosition(0, 0);
        }
    }

    void PreventDealerWin(Hand playerHand, Hand dealerHand)
    {
        var info = Log.Logger.Info;
        if (Cards.Count == 0)
        {
            info?.Log("[BJ-GAMEPLAY] Mercy: Dealer's win prevention Skipped! Reasons: Deck is empty.");
            return;
        }

        var first = Cards[0];
        if (IsHarmless(first, playerHand, dealerHand)) return;

        for (var tries = Cards.Count - 1; tries > 0; tries--)
        {
            if (IsHarmless(Cards[0], playerHand, dealerHand))
            {
                info?.Log($"[BJ-GAMEPLAY] Mercy: Dealer's Win prevented while dealing. {first} was replaced with {Cards[0]}.");
                return;
            }

            MoveCardToRandomPosition(0, 0);
        }
    }

    /// <summary>
    /// Counts the hole card as well. With the player on 18 and the dealer on 12, a six would tie
    /// and is refused; a five (17) and a ten (22) pass.
    /// </summary>
    static bool IsHarmless(Card next, Hand playerHand, Hand dealerHand)
    {
        var dealerScore = dealerHand.CalculateScoreWithExtraCards(next, allowSoft: true, ignoreFlip: true);
        return dealerScore > Hand.MaxScore || dealerScore < playerHand.Score;
    }

    /// <summary>After the player's turn, exchanges the hole card if the dealer would stand on two cards and win or tie.</summary>
    void PreventDealerWinWithTwoCards(Hand playerHand, Hand dealerHand)
    {
        var info = Log.Logger.Info;
        if (Cards.Count == 0)
        {
            info?.Log("[BJ-GAMEPLAY] Mercy: Dealer's win with two cards prevention Skipped! Reasons: Deck is empty.");
            return;
        }

        var playerScore = playerHand.Score;
        // Comes before the dealer's score is looked at, so standing below 12 switches the mechanic
        // off even when the dealer would lose.
        if (playerScore < 12)
        {
            Activated = false;
            info?.Log("[BJ-GAMEPLAY] Mercy: DISABLED! Reason on stand: Player Score < 12.");
            StatusChanged?.SafeInvoke(false);
            return;
        }

        var dealerScore = dealerHand.HiddenScore;
        // Nothing is exchanged while the dealer must still draw or is already behind. A tie goes
        // on to the search.
        if (game.Dealer.DrawsAt(dealerScore) || dealerScore < playerScore) return;

        for (var tries = Cards.Count - 1; tries > 0; tries--)
        {
            // Taken out first so that the new score covers the up card and the candidate alone.
            // The dealer must hold exactly two cards here.
            var holeCard = dealerHand.PullOutSecondCard()!;
            var other = game.Deck.GetCard();
            var newScore = dealerHand.CalculateScoreWithExtraCards(other, allowSoft: true, ignoreFlip: true);
            if (IsDealerLoseWithNewScore(playerScore, newScore))
            {
                game.Deck.InsertCardToRandomPosition(holeCard, 0);
                // Lands in second place, face down like the card it replaces, so the later turn-up
                // of the hole card finds it.
                dealerHand.AddCard(other);
                UpdateDealersCards?.SafeInvoke();
                info?.Log($"[BJ-GAMEPLAY] Mercy: Dealer's Win with two cards prevented. {holeCard} was replaced with {other}.");
                return;
            }

            // The hand needs its second card back before the next pass can pull it out again.
            dealerHand.AddCard(holeCard);
            game.Deck.InsertCardToRandomPosition(other, 0);
        }
    }

    /// <summary>
    /// Against 12 to 16 a dealer who stands would win, so the new score must force another draw:
    /// with the player on 14, a 15 is accepted. From 17 up the dealer must be strictly behind:
    /// against 19, 18 passes and 19 does not.
    /// </summary>
    static bool IsDealerLoseWithNewScore(int playerScore, int dealerScore) =>
        playerScore >= 17 ? dealerScore < playerScore : dealerScore <= 16;

    /// <summary>
    /// After the exchange the unwanted card lies at the other position and is moved on from there.
    /// The start position must lie behind the cards already arranged, or the insertion would shift
    /// them.
    /// </summary>
    void SwitchCards(int position, int other, int allowedStartPosition)
    {
        game.Deck.SwitchTwoCards(position, other);
        MoveCardToRandomPosition(other, allowedStartPosition);
    }

    /// <summary>Takes the card out with <see cref="Deck.GetCard(int)"/>, so the yellow card may be reached here too.</summary>
    void MoveCardToRandomPosition(int position, int allowedStartPosition) =>
        game.Deck.InsertCardToRandomPosition(game.Deck.GetCard(position)!, allowedStartPosition);
}
