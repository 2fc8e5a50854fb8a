/*
 * Leads the table from one round to the next. OnWaitingForBet either repeats the last bet through
 * BetAgain or asks for a new one, and OnBetPlaced closes the betting. OnGameEnded queues what
 * follows a round: discarding, perhaps a shuffle, the next round, and a rating prompt or an ad.
 * EndGame clears what belonged to the old round before it starts a new game.
 */
using Engine;
using KestRune;

namespace Blackjack;

public sealed partial class BlackjackTableController
{
    const float BetViewTime = 0.5f;

    /// <summary>Clears the table and begins the next round.</summary>
    public void EndGame()
    {
        hands.Clear();
        places.SplitTweaks.SetActive(false);
        places.PlayerHandsParent.LocalPosition = new(0, 0, places.PlayerHandsParent.LocalPosition.Z);
        Chips.SetupDenomination();
        hapticFeedbackManager.UpdateRemoteConfig(BlackjackConfig.HapticEnabled);
        // Comes last, since the events of the new round rely on the emptied hands and the chip
        // values set up above.
        game.StartNewGame();
    }

    void OnWaitingForBet()
    {
        // Must be set before BetAgain, because PlaceBet refuses to deal without it.
        WaitingForBet = true;
        hintController.CanShowHint = false;
        Safely(() => dailyChallengeManager.UpdateConfig(BlackjackConfig.DailyChallengeConfig));
        gameScreen.DisableAllButtons();
        gameScreen.SetLobbyButtonStatus(true);
        Safely(gameScreen.UpdateDailyChallengeButton);
        Safely(gameScreen.UpdateAdsRemovalButton);

        // After a bet of 100 a credit of 80 is too little, so a new bet is asked for and auto-deal
        // goes off.
        if (previousDealBet != 0 && playerProfile.Credit >= previousDealBet) BetAgain();
        else WaitForNewBet();
        if (!autoDeal) Chips.SetArrowsVisibility(true);
    }

    void BetAgain()
    {
        // AsEnumerable selects the Reverse that yields a reversed sequence, not one that turns a
        // list around in place.
        foreach (var value in ChipAmounts.Pay(previousDealBet, OfferedValues).AsEnumerable().Reverse()) RiseBet(value);
        if (autoDeal) PlaceBet();
        else if (BlackjackConfig.BettingAlwaysOn) StartRoutine(SwitchToAlwaysBettingMode());
    }

    void WaitForNewBet()
    {
        SetAutoDealStatus(false);
        gameScreen.DisableAutoDeal();
        gameScreen.SwitchToBetMode();
        gameScreen.ShowWaitingForBet(true);
    }

    /// <summary>
    /// The buttons stay hidden for BetViewTime while the view changes, and are then brought up to
    /// date.
    /// </summary>
    IEnumerator<Wait?> SwitchToAlwaysBettingMode()
    {
        gameScreen.HideBetButtons();
        gameScreen.SwitchToBetMode();
        yield return Wait.Seconds(BetViewTime);
        gameScreen.UpdateBetButtons();
    }

    void OnBetPlaced()
    {
        WaitingForBet = false;
        hintController.CanShowHint = false;
        gameScreen.DisableAllButtons();
        gameScreen.SetLobbyButtonStatus(false);
    }

    void OnGameEnded(BlackjackGame.GameResult[] results, bool insured)
    {
        // The experience is booked by now, so the forecast would be one for the next round.
        var adConditions = CurrentAdConditions() with { LevelUp = levelReached };
        // Reset after it was read, so that a new level counts for the ads of one round only.
        levelReached = false;
        gameActions.Add(new DiscardHandsAction(hands.Values, places.DiscardPile, Sounds.Discard));
        // The shuffle is queued behind the discard and before the next round, while the game's own
        // deck is replaced at once.
        if (game.NeedToShuffle)
        {
            gameActions.Add(CreateShuffleAction());
            game.CreateDeck();
        }

        var nextRound = new GameEndedAction(this, playerProfile);
        // One winning hand is enough: a loss and a win count as won, a push alone does not.
        var won = results.Any(static result => result is BlackjackGame.GameResult.Win or BlackjackGame.GameResult.WinBlackjack);
        // The prompt takes the place of the ad, so a round's end never queues both.
        if (RateUsController.CanShowPrompt(GameStatistics.Instance.SessionGameCount, won))
        {
            gameActions.Add(nextRound);
            gameActions.Add(new ShowRateUsAction(Get<RateUsController>()!));
        }
        else if (BlackjackConfig.GetAdCallTiming() == AdCallTiming.BeforeHand)
        {
            // With auto-deal the next round takes its stake as it begins, so the ad has to come before that.
            var ad = new ShowAdAction(adConditions);
            // Auto-deal gives ad, next round, popups; otherwise the order is next round, ad,
            // popups.
            gameActions.Add(autoDeal ? ad : nextRound);
            gameActions.Add(autoDeal ? nextRound : ad);
            gameActions.Add(new ShowPopupsAction(ad));
        }
        else
        {
            gameActions.Add(nextRound);
        }

        BlackjackAnalytics.Instance.LogGameEnd(results, insured, game.MercyMechanic.Activated);
    }

    /// <summary>Runs a call that the round does not depend on. If it fails, the round still goes on.</summary>
    static void Safely(Action call) => call.SafeInvoke();

    void AddAdActions(AdConditions conditions)
    {
        var ad = new ShowAdAction(conditions);
        gameActions.Add(ad);
        gameActions.Add(new ShowPopupsAction(ad));
    }

    /// <summary>What the ads need to know of the round on the table.</summary>
    public AdConditions CurrentAdConditions() => new(
        Blackjack: game.Dealer.HasNaturalBlackjack || game.Player.HasNaturalBlackjack,
        Credit: playerProfile.Credit,
        Bet: game.CurrentBet,
        LevelUp: playerProfile.IsLevelUp(game.CurrentBet),
        SessionGameCount: GameStatistics.Instance.SessionGameCount);
}
