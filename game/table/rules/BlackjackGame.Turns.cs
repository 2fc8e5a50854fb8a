using KestRune;

namespace Blackjack;

/// <content>The player's decisions and the dealer's turn.</content>
public sealed partial class BlackjackGame
{
    /// <summary>The hand being played stays at the head of the queue, so another one waits only when there are two.</summary>
    bool IsAnyUnresolvedHandLeft => playerHandsForTurn.Count > 1;

    /// <summary>Called once the first four cards are shown: the round may be over already.</summary>
    public void CheckForNaturalBlackjacks()
    {
        if (Player.HasNaturalBlackjack)
        {
            if (Dealer.HasNaturalBlackjack) SettleTwoNaturals();
            else PayNatural();
            return;
        }

        // The player needs half the bet. This compares without dividing, since the half of an odd bet would be rounded.
        var canInsure = CurrentBet - playerProfile.Credit <= playerProfile.Credit;
        if (settings.Insurance && Dealer.NeedToOfferAnInsurance && canInsure)
        {
            AskForInsurance?.SafeInvoke();
            return;
        }

        if (!IsDealerHasNaturalBlackjack(insure: false)) StartPlayerTurn();
    }

    /// <summary>Checked again at the answer, because the credit may have been lowered while the question was open.</summary>
    public bool CanPayInsurance => CurrentBet / 2 <= playerProfile.Credit;

    public void PlayerSetInsurance(bool insure)
    {
        var stake = CurrentBet / 2;
        insure &= CanPayInsurance;
        if (insure)
        {
            Player.Insurance = stake;
            gainedXp += stake;
            UpdatePlayerCredit(-stake, "in_game", "insure", insured: false);
            InsuranceUsed?.SafeInvoke();
        }

        if (IsDealerHasNaturalBlackjack(insure)) return;

        if (insure) LostInsurance?.SafeInvoke();
        StartPlayerTurn();
    }

    public void PlayerHit()
    {
        var hand = CurrentPlayerHand!;
        MercyMechanic.PreDealPlayer(hand);
        DealCard(hand, flipUp: true);

        // With 21 there is nothing left to decide.
        if (hand.Score == MaxScore) GoOn();
        else if (!CheckForPlayerHandBusted(hand)) WaitingForPlayerTurn?.SafeInvoke(hand);
    }

    public void PlayerStand()
    {
        var hand = CurrentPlayerHand!;
        hand.IsStood = true;
        MercyMechanic.CheckHandsOnStand(hand, Dealer.Hand!);
        GoOn();
    }

    public void PlayerDoubleDown()
    {
        var hand = CurrentPlayerHand!;
        if (!CanRaise(hand)) return;

        hand.IsDoubleDown = true;
        UpdatePlayerCredit(-hand.Bet, "in_game", "double", insured: false);
        gainedXp += hand.Bet;
        hand.DoubleBet();
        DoubleDownBetPlaced?.SafeInvoke(hand);

        MercyMechanic.PreDealPlayer(hand);
        DealCard(hand, flipUp: true);
        MercyMechanic.CheckHandsOnStand(hand, Dealer.Hand!);
        if (!CheckForPlayerHandBusted(hand)) GoOn();
    }

    public void PlayerSplit()
    {
        var hand = CurrentPlayerHand!;
        if (!CanRaise(hand)) return;

        var newHand = Player.CreateHand()!;
        hand.IsSplit = true;
        newHand.IsSplit = true;
        newHand.PlaceBet(hand.Bet);
        HandCreated?.SafeInvoke(newHand);

        var card = hand.PullOutSecondCard()!;
        newHand.AddCard(card);
        HandSplit?.SafeInvoke(new HandSplitArgs(hand, newHand, card, hand.ScoreText, newHand.ScoreText));
        UpdatePlayerCredit(-hand.Bet, "in_game", "split", insured: false);
        gainedXp += hand.Bet;

        DealCard(hand, flipUp: true);
        playerHandsForTurn.Enqueue(newHand);
        if (hand.Score == MaxScore) SwitchHand();
        else StartPlayerTurn();
    }

    /// <summary>
    /// Whether the player can still pay a second stake. If the chips have gone meanwhile, the player is asked for a decision again.
    /// </summary>
    bool CanRaise(PlayerHand hand)
    {
        if (playerProfile.Credit >= hand.Bet) return true;
        WaitingForPlayerTurn?.SafeInvoke(hand);
        return false;
    }

    void StartPlayerTurn()
    {
        var hand = CurrentPlayerHand!;
        PlayerHandSelected?.SafeInvoke(hand);
        WaitingForPlayerTurn?.SafeInvoke(hand);
    }

    void GoOn()
    {
        if (IsAnyUnresolvedHandLeft) SwitchHand();
        else DealerTurn();
    }

    void SwitchHand()
    {
        playerHandsForTurn.TryDequeue(out _);
        var hand = CurrentPlayerHand!;
        PlayerHandSelected?.SafeInvoke(hand);

        // The second hand of a split gets its second card only now.
        if (hand.CardsCount == 1)
        {
            DealCard(hand, flipUp: true);
            if (hand.Score == MaxScore)
            {
                GoOn();
                return;
            }
        }

        WaitingForPlayerTurn?.SafeInvoke(hand);
    }

    bool CheckForPlayerHandBusted(PlayerHand hand)
    {
        if (!hand.IsBusted) return false;

        if (!IsAnyUnresolvedHandLeft) FlipUpSecondDealerCard();
        HandBusted?.SafeInvoke(hand);
        ChipsMoved?.SafeInvoke(hand, ChipsDestination.Dealer);

        if (IsAnyUnresolvedHandLeft) SwitchHand();
        else if (IsAnyHandStanding()) DealerTurn();
        else EndRound([GameResult.LoseBust]);
        return true;
    }

    bool IsAnyHandStanding()
    {
        for (var i = 0; i < Player.Hands.Count; i++)
        {
            if (!Player.Hands[i].IsBusted) return true;
        }

        return false;
    }

    void DealerTurn()
    {
        var hand = Dealer.Hand!;
        FlipUpSecondDealerCard();
        while (Dealer.CanHit)
        {
            MercyMechanic.PreDealDealer(CurrentPlayerHand!, hand);
            DealCard(hand, flipUp: true);
        }

        CheckAllPlayerHands();
    }
}
