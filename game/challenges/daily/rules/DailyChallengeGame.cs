using Engine;
using Kestrune.Logging;

namespace Blackjack.DailyChallenges;

/// <summary>The rules of one challenge: it deals each round's cards and checks the player's answer against the strategy chart.</summary>
public sealed class DailyChallengeGame(
    DailyChallengeDayData challengeData,
    BlackjackBasicStrategy basicStrategy,
    DailyChallengesProgress challengesProgress,
    GameSettings settings)
{
    // The bank names ranks only. A fixed seed gives every player the same suits too.
    readonly Chance random = new(seed: 0);
    Hand? playerHand;
    Hand? dealerHand;

    public event Action<int>? NewRoundStarted;

    public event Action<Hand>? HandCreated;

    public event Action<Card, Hand>? CardDealt;

    /// <summary>Raised when a card is turned, with the hand's score after that card.</summary>
    public event Action<Card, Hand, string>? FlipUpCard;

    public event Action? WaitingForPlayerTurn;

    public event Action<RoundProgressInfo>? RoundEnded;

    /// <summary>The day is won for the first time, and about to be saved as passed.</summary>
    public event Action? RewardEarned;

    public event Action<ChallengeEndedArgs>? ChallengeEnded;

    public event Action? DiscardHands;

    /// <summary>Kept here, since the bank's record is shared and the next look-up overwrites its day.</summary>
    public DateTime ChallengeDay { get; } = challengeData.Day;

    public int ChallengeId => challengeData.Id;

    /// <summary>Counted from 0; it is -1 before the first round and after a win.</summary>
    public int CurrentRound { get; private set; } = -1;

    public bool DoubleAllowed => playerHand is { CanDoubleDown: true };

    public bool SplitAllowed => playerHand is { CanSplit: true };

    public bool NeedToOfferAnInsurance => false;

    public void StartNewGame() => StartAttempt(round: 0);

    /// <summary>Deals the lost round again.</summary>
    public void RestartCurrentRound() => StartAttempt(Math.Max(CurrentRound, 0));

    public void SubmitAnswer(Answer answer)
    {
        var solution = GetSolution();
        if (answer is not (Answer.Hit or Answer.Stand or Answer.Double or Answer.Split))
        {
            Log.Error($"[BJ-GAMEPLAY] DailyChallenge: Could not process answer. Answer = {answer} | Solution = {solution}.");
        }

        var right = answer == solution.ToAnswer();
        var last = CurrentRound == challengeData.Rounds.Count - 1;
        var wonPreviously = challengesProgress.IsDayPassed(ChallengeDay);
        RoundEnded?.Invoke(new(CurrentRound, answer, right, last));
        BlackjackAnalytics.Instance.LogDailyChallengeRoundEnded(ChallengeDay, ChallengeId, CurrentRound + 1, right, answer, solution);
        DiscardHands?.Invoke();
        if (right && !last)
        {
            StartRound(CurrentRound + 1);
            return;
        }

        if (right)
        {
            // Report first and save afterwards: the report says whether the day was passed before.
            BlackjackAnalytics.Instance.LogDailyChallengeWon(ChallengeDay, ChallengeId);
            if (!wonPreviously) RewardEarned?.Invoke();
            challengesProgress.AddPassedDay(ChallengeDay);
            CurrentRound = -1;
        }
        ChallengeEnded?.Invoke(new(right, wonPreviously));
    }

    void StartAttempt(int round)
    {
        challengesProgress.AddAttempt(ChallengeDay);
        StartRound(round);
    }

    void StartRound(int round)
    {
        CurrentRound = round;
        var rounds = challengeData.Rounds;
        if (round >= rounds.Count)
        {
            Log.Error($"[BJ-GAMEPLAY] Trying to prepare the next DC round ({round + 1}), but Rounds Count = {rounds.Count}");
            return;
        }

        NewRoundStarted?.Invoke(round);
        var (dealer, player) = rounds[round];
        Card[] deck = [CardOf(player[0]), CardOf(dealer), CardOf(player[1]), new()];
        playerHand = new PlayerHand(0);
        dealerHand = new Hand(0);
        HandCreated?.Invoke(playerHand);
        HandCreated?.Invoke(dealerHand);
        for (var i = 0; i < deck.Length; i++) Deal(deck[i], i % 2 == 0 ? playerHand : dealerHand, faceUp: i < deck.Length - 1);

        // The look-up writes the right answer into the log.
        if (DebugInfoScreen.DebugDCToolsEnabled) GetSolution();
        WaitingForPlayerTurn?.Invoke();
    }

    Card CardOf(string rank) => new((Suit)random.Int(4), rank.ToRank());

    void Deal(Card card, Hand hand, bool faceUp)
    {
        hand.AddCard(card);
        CardDealt?.Invoke(card, hand);
        if (!faceUp) return;
        card.FlipUp();
        FlipUpCard?.Invoke(card, hand, hand.ScoreText);
    }

    StrategyResult GetSolution() =>
        basicStrategy.GetSolution(settings.DeckCount, dealerHand, playerHand, dealerHitsOnSoft17: false, splitAllowed: true);
}
