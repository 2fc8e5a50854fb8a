using Engine;
using KestRune;
using Kestrune.Logging;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>
/// Secretly helps a losing player by rearranging the next cards of the shoe. The chance of that grows with the losses in a row and
/// shrinks with the balance. No card that lies face up ever changes, and none is added or lost.
/// </summary>
public sealed partial class MercyMechanic
{
    readonly BlackjackGame game;
    readonly PlayerProfile playerProfile;
    readonly List<HandResult> splitsResult = [];
    DebugMode debugMode;

    public MercyMechanic(BlackjackGame game, PlayerProfile profile)
    {
        this.game = game;
        playerProfile = profile;

        game.Blackjack += (_, _) => LossInARow = 0;
        game.HandWon += (hand, _) => Note(hand, HandResult.Win);
        game.HandBusted += hand => Note(hand, HandResult.Lose);
        game.HandLost += hand => Note(hand, HandResult.Lose);
        game.HandSplit += _ => splitsResult.Clear();
        game.GameEnded += (_, _) => EndRound();
        game.HandPush += hand => Note(hand, HandResult.Push);
        game.BetPlaced += PrepareForTheNextRound;
    }

    public event Action<bool>? StatusChanged;

    /// <summary>Raised when the dealer's hole card has been exchanged.</summary>
    public event Action? UpdateDealersCards;

    public enum DebugMode
    {
        None = 0,
        ForceEnable = 1,
        ForceDisable = 2,
    }

    public enum HandResult
    {
        Push = 0,
        Win = 1,
        Lose = 2,
    }

    /// <summary>Rounds lost in a row at this table.</summary>
    public int LossInARow { get; set; }

    /// <summary>Whether it helps in this round. It keeps its value until the next bet.</summary>
    public bool Activated { get; set; }

    public void PreDealPlayer(Hand hand)
    {
        if (Activated) PreventPlayerBust(hand.HardScore);
    }

    public void PreDealDealer(Hand playerHand, Hand dealerHand)
    {
        if (Activated) PreventDealerWin(playerHand, dealerHand);
    }

    public void CheckHandsOnStand(Hand playerHand, Hand dealerHand)
    {
        if (Activated) PreventDealerWinWithTwoCards(playerHand, dealerHand);
    }

    /// <summary>Decides again at once, which may rearrange the shoe, so test cards must be put in afterwards.</summary>
    public void SetDebugMode(DebugMode mode)
    {
        debugMode = mode;
        PrepareForTheNextRound();
    }

    void PrepareForTheNextRound()
    {
        var byChance = GetStatusForTheNextGame();
        Activated = debugMode switch
        {
            DebugMode.ForceEnable => true,
            DebugMode.ForceDisable => false,
            _ => byChance,
        };
        StatusChanged?.SafeInvoke(Activated);

        var info = Log.Logger.Info;
        if (!Activated)
        {
            info?.Log($"[BJ-GAMEPLAY] Mercy: INACTIVE! Inactivated by chance: {!byChance} | debugMode: {debugMode}");
            return;
        }

        info?.Log($"[BJ-GAMEPLAY] Mercy: ACTIVE! Activated by chance: {byChance} | debugMode: {debugMode}");
        PreventDealersBlackjack();
        PreventPlayerSplit();
    }

    bool GetStatusForTheNextGame()
    {
        // The stake has already been taken from the credit, so it is added back.
        var balance = (double)playerProfile.Credit + game.CurrentBet;
        var target = playerProfile.LevelData?.TargetBalance ?? 0;
        var chance = (float)(0.8 / (1 + (0.6 * Math.Exp(10 * ((2 * balance / target) + 1 - LossInARow)))));
        var roll = new WeightedRandom<bool>(RunningGame.Current.Chance.Int(int.MaxValue));
        roll.AddWeightedValue(chance, true);
        roll.AddWeightedValue(1 - chance, false);
        var result = roll.GetRandomValue();
        Log.Logger.Info?.Log($"[BJ-GAMEPLAY] Mercy: Chance={chance}, Result={result}.");
        return result;
    }

    void Note(Hand hand, HandResult result)
    {
        if (hand.IsSplit) splitsResult.Add(result);
        else if (result == HandResult.Win) LossInARow = 0;
        else if (result == HandResult.Lose) LossInARow++;
    }

    void EndRound()
    {
        ProcessSplit();
        StatusChanged?.SafeInvoke(false);
        Log.Logger.Info?.Log($"[BJ-GAMEPLAY] Mercy: Loss in a Row: {LossInARow}");
    }

    /// <summary>The two hands of a split count as one win or loss, and only when both have that result.</summary>
    void ProcessSplit()
    {
        if (splitsResult.Count == 0) return;

        var first = splitsResult[0];
        if (first == HandResult.Push || splitsResult.Exists(result => result != first)) return;

        LossInARow = first == HandResult.Win ? 0 : LossInARow + 1;
        splitsResult.Clear();
    }
}
