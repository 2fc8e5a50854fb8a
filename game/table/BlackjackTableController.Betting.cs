/*
 * Collects the player's bet and hands it to the game. A clicked chip goes through OnChipClicked to
 * RiseBet, which adds to DealBet and lays the chip on the first player hand. PlaceBet then moves
 * the amount into previousDealBet, from which the next round can repeat it.
 */
using System.Numerics;
using Engine;
using KestRune;
using KestRune.Analytics;

namespace Blackjack;

public sealed partial class BlackjackTableController
{
    const float TakeBackTime = 0.25f;

    /// <summary>
    /// Zero means that there is no bet to repeat.
    /// </summary>
    long previousDealBet;
    bool autoDeal;

    /// <summary>The chips that lie ready for the next deal.</summary>
    public long DealBet { get; private set; }

    IReadOnlyList<long> OfferedValues => [.. Chips.AvailableChips.Select(static chip => chip.Value)];

    public void SetAutoDealStatus(bool on)
    {
        autoDeal = on;
        SDK.Analytics.LogEvent($"Settings_AutoDeal_{AnalyticEvents.BoolToString(on)}");
    }

    public void ClearBet()
    {
        DealBet = previousDealBet = 0;
        // The copy must be taken before the hand's own stack is cleared, as it is the copy that
        // travels back to the player.
        TakeBack(FirstPlayerHandView.DuplicateChipStack());
        FirstPlayerHandView.ClearBet();
        gameScreen.UpdateBetButtons();
    }

    /// <summary>Deals, if there is a bet that the player can pay.</summary>
    public void PlaceBet()
    {
        if (!WaitingForBet || DealBet <= 0 || playerProfile.Credit < DealBet)
        {
            gameScreen.UpdateBetButtons();
            return;
        }

        GameStatistics.Instance.SessionGameCount++;
        GameStatistics.Instance.TodayGameCount++;
        Safely(BlackjackApplication.Instance.BlackjackAds.IncrementDeals);
        Chips.SetArrowsVisibility(false);
        // A changed deck count is applied here, before game.PlaceBet, because the first deal hangs
        // on the BetPlaced event.
        if (gameSettings.DeckCount != game.DeckCount)
        {
            gameActions.Add(CreateShuffleAction());
            game.CreateDeck();
        }

        // Must be worked out before the next line overwrites previousDealBet. A bet of 150 after
        // 100 counts as raised, a first bet does not.
        var raised = previousDealBet != 0 && BlackjackConfig.BettingAlwaysOn && DealBet > previousDealBet;
        var bet = previousDealBet = DealBet;
        DealBet = 0;
        game.PlaceBet(bet);
        SDK.Analytics.LogGameStart(GameStartType.New, "Game_Screen");
        BlackjackAnalytics.Instance.LogCurrencyTransaction("Game_Screen", -bet, "game_start", raised ? "betting_area_unlocked" : null);
        gameScreen.SwitchToGameMode();
    }

    HandView FirstPlayerHandView => hands.First(static hand => hand.Key.IsPlayerHand).Value;

    void TakeBack(ChipStack chips)
    {
        chips.DisableValueDisplaying();
        chips.Transform.SetParent(places.PlayerChipsPivot);
        chips.MoveLocal(Vector3.Zero, TakeBackTime, Ease.In).Then(() =>
        {
            chips.Object.Destroy();
            // The player may have bet again while the chips were moving, so the prompt returns
            // only if there is still no bet.
            if (WaitingForBet && DealBet == 0) gameScreen.ShowWaitingForBet(true);
        });
    }

    void OnChipClicked(long value)
    {
        if (!WaitingForBet) return;
        // With a credit of 100 and 80 already laid, a chip of 25 would need 105 and opens the
        // shop.
        if (playerProfile.Credit < DealBet + value) BlackjackApplication.Instance.OpenShop(outOfChips: true);
        else RiseBet(value);
    }

    void RiseBet(long value)
    {
        // Repeating the last bet comes here without passing OnChipClicked, so the credit is
        // checked here as well.
        if (playerProfile.Credit < DealBet + value) return;
        DealBet += value;
        FirstPlayerHandView.PlaceChip(CreateChip(value));
        gameScreen.ShowWaitingForBet(false);
        gameScreen.UpdateBetButtons();
    }

    Chip CreateChip(long value)
    {
        var chip = Chips.CreateChip(value);
        chip.Transform.Position = places.PlayerChipsPivot.Position;
        return chip;
    }

    /// <summary>A stack that says the amount, even where the chips on offer cannot make it up.</summary>
    ChipStack CreateChipStackOfAmount(long amount)
    {
        var stack = pieces.ChipStack.Copy(places.PlayerChipsPivot).Get<ChipStack>()!;
        stack.Transform.LocalPosition = Vector3.Zero;
        foreach (var value in ChipAmounts.Pay(amount, OfferedValues)) stack.AddChip(CreateChip(value), animated: false);
        stack.SetCustomValue(amount);
        return stack;
    }
}
