/*
 * Asks the basic strategy for the best play and lights the matching button on the game screen.
 * ShowHint does this on request, and OnUpdate calls it whenever the countdown runs out while
 * CanShowHint is set. Initialize has to come before ShowHint, which uses the objects stored there.
 * The insurance decision bypasses the strategy.
 */
using Engine;

namespace Blackjack;

/// <summary>Shows the best play on its button, when the player asks for it or hesitates for long.</summary>
public sealed class HintController : Component
{
    BlackjackGame game = null!;
    GameSettings? gameSettings;
    PlayerProfile playerProfile = null!;
    GameScreen gameScreen = null!;
    BlackjackBasicStrategy basicStrategy = null!;
    float timeToNextHint;
    bool canShowHint;

    /// <summary>A decision is open for which hints may come by themselves.</summary>
    public bool CanShowHint
    {
        get => canShowHint;
        set
        {
            // Every assignment restarts the countdown, even one that repeats the old value, so
            // each new decision gets the full waiting time.
            canShowHint = value;
            timeToNextHint = BlackjackConfig.TimeToAutoHint;
        }
    }

    /// <summary>The open decision is about insurance.</summary>
    public bool InsuranceHint { get; set; }

    public void Initialize(
        BlackjackGame game, GameSettings settings, PlayerProfile profile, GameScreen gameScreen, BlackjackBasicStrategy basicStrategy)
    {
        this.game = game;
        gameSettings = settings;
        playerProfile = profile;
        this.gameScreen = gameScreen;
        this.basicStrategy = basicStrategy;
        timeToNextHint = BlackjackConfig.TimeToAutoHint;
    }

    public void ShowHint(bool auto)
    {
        // Old hints go out first, or two buttons could shine after the advice has changed.
        gameScreen.DisableAllHints();
        if (InsuranceHint)
        {
            // Insurance is always advised against. The early return also means that OnHintUsed is
            // not called for it.
            gameScreen.PlayHintOnButton(MainScreenButton.InsureNo);
            return;
        }

        var advice = basicStrategy.GetSolution(
            game.DeckCount, game.Dealer.Hand, game.CurrentPlayerHand, gameSettings!.DealerHitSoft17, game.SplitAllowed);
        // Unknown advice has no button, so nothing shines, but the hint still counts as used.
        if (ButtonFor(advice) is { } button) gameScreen.PlayHintOnButton(button);
        game.OnHintUsed(auto);
    }

    protected override void OnUpdate()
    {
        // Before Initialize the settings are null, which fails the pattern and keeps the countdown
        // still.
        if (gameSettings is not { HintsEnabled: true, AutoHintEnabled: true } || !canShowHint) return;
        if (timeToNextHint <= 0)
        {
            timeToNextHint = BlackjackConfig.TimeToAutoHint;
            ShowHint(auto: true);
        }

        timeToNextHint -= Game.Clock.FrameSeconds;
    }

    MainScreenButton? ButtonFor(StrategyResult advice) => advice switch
    {
        StrategyResult.Stand => MainScreenButton.Stand,
        StrategyResult.Hit => MainScreenButton.Hit,
        StrategyResult.DoubleOrHit => game.DoubleAllowed ? MainScreenButton.Double : MainScreenButton.Hit,
        StrategyResult.DoubleOrStand => game.DoubleAllowed ? MainScreenButton.Double : MainScreenButton.Stand,
        StrategyResult.Split => MainScreenButton.Split,
        StrategyResult.SplitIfDoubleAllowedThenOrHit => CanSplitAndDouble ? MainScreenButton.Split : MainScreenButton.Hit,
        _ => null,
    };

    /// <summary>
    /// The credit has to cover two more bets, one for the second hand and one for doubling: with a
    /// bet of 100 that is 200. Otherwise the advice becomes Hit.
    /// </summary>
    bool CanSplitAndDouble => game.SplitAllowed && playerProfile.Credit >= 2 * game.CurrentPlayerHand!.Bet;
}
