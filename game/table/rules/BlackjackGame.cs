using System.Globalization;
using KestRune;

namespace Blackjack;

/// <summary>
/// The rules of a round between one player and the dealer. They decide at once and raise an event for everything that happens, in
/// order. The table shows the events later, at its own pace.
/// </summary>
public sealed partial class BlackjackGame
{
    public const int MaxScore = Hand.MaxScore;

    readonly GameSettings settings;
    readonly PlayerProfile playerProfile;

    /// <summary>The hands still to be played. The last one stays at the head while the dealer plays.</summary>
    readonly Queue<PlayerHand> playerHandsForTurn = new(Player.MaxHandsCount);

    long gainedXp;

    public BlackjackGame(PlayerProfile profile, GameSettings settings, Fraction blackjackPayout, Fraction insurancePayout)
    {
        Player = new Player();
        Dealer = new Dealer(settings);
        playerProfile = profile;
        this.settings = settings;
        BlackjackPayout = blackjackPayout;
        InsurancePayout = insurancePayout;
        Deck = NewDeck();

        // Created here so that it is the first to subscribe: it must rearrange the shoe before the table deals from it.
        MercyMechanic = new MercyMechanic(this, profile);
        MercyMechanic.UpdateDealersCards += () => UpdateDealersCards?.SafeInvoke();
    }

    public event Action? WaitingForBet;

    public event Action? BetPlaced;

    public event Action<Hand>? HandCreated;

    /// <summary>Raised when a card is added to a hand, still face down.</summary>
    public event Action<Card, Hand>? CardDealt;

    /// <summary>Raised when a card is turned up, with the hand's new score as text.</summary>
    public event Action<Card, Hand, string>? FlipUpCard;

    public event Action? FirstDealEnded;

    public event Action? AskForInsurance;

    public event Action<Hand>? PeekDealerSecondCard;

    public event Action? InsuranceUsed;

    public event Action? LostInsurance;

    public event Action<long>? WonInsurance;

    public event Action<PlayerHand>? PlayerHandSelected;

    public event Action<PlayerHand>? WaitingForPlayerTurn;

    public event Action<HandSplitArgs>? HandSplit;

    public event Action<Hand>? DoubleDownBetPlaced;

    public event Action<Hand>? HandBusted;

    public event Action<Hand, long>? HandWon;

    public event Action<Hand>? HandLost;

    public event Action<Hand>? HandPush;

    public event Action<Hand, long>? Blackjack;

    public event Action<Hand, long>? ChipsWon;

    public event Action<Hand, ChipsDestination>? ChipsMoved;

    public event Action<long>? PlayerCreditUpdate;

    /// <summary>Raised with the sum of the round's stakes, from which the profile works out the experience.</summary>
    public event Action<long>? XpGained;

    public event Action<GameResult[], bool>? GameEnded;

    public event Action? UpdateDealersCards;

    public event Action? YellowCardReached;

    public event Action<bool>? HintUsed;

    public enum GameResult
    {
        Win = 0,
        WinBlackjack = 1,
        Draw = 2,
        Lose = 3,
        LoseBust = 4,
        LoseInsured = 5,
    }

    public Player Player { get; }

    public Dealer Dealer { get; }

    public Deck Deck { get; set; }

    public MercyMechanic MercyMechanic { get; }

    public Fraction BlackjackPayout { get; }

    public Fraction InsurancePayout { get; }

    /// <summary>The stake with which the round began.</summary>
    public long CurrentBet { get; set; }

    public PlayerHand? CurrentPlayerHand => playerHandsForTurn.TryPeek(out var hand) ? hand : null;

    public bool DoubleAllowed => CurrentPlayerHand is { CanDoubleDown: true } hand && playerProfile.Credit >= hand.Bet;

    public bool SplitAllowed =>
        CurrentPlayerHand is { CanSplit: true } hand && Player.HasFreeHandsSlots && playerProfile.Credit >= hand.Bet;

    public int DeckCount => Deck.DecksCount;

    public bool NeedToShuffle => Deck.NeedToShuffle;

    bool Insured => Player.Insurance > 0;

    public void CreateDeck()
    {
        Deck.YellowCardReached -= OnYellowCardReached;
        Deck = NewDeck();
    }

    public void RecreateDeck() => CreateDeck();

    public void StartNewGame()
    {
        var dealerHand = Dealer.CreateHand();
        HandCreated?.SafeInvoke(dealerHand);
        Player.PrepareForNewRound();
        var playerHand = Player.CreateHand()!;
        HandCreated?.SafeInvoke(playerHand);
        WaitingForBet?.SafeInvoke();
    }

    /// <summary>Takes the bet from the credit. Does nothing when the credit is too low.</summary>
    public void PlaceBet(long bet)
    {
        if (playerProfile.Credit < bet) return;

        CurrentBet = bet;
        for (var i = 0; i < Player.Hands.Count; i++)
        {
            var hand = Player.Hands[i];
            hand.PlaceBet(bet);
            playerProfile.SubtractCredit(bet);
            PlayerCreditUpdate?.SafeInvoke(-bet);
            gainedXp += bet;
        }

        BetPlaced?.SafeInvoke();
    }

    /// <summary>
    /// <see cref="PlaceBet"/> deals nothing by itself. Whoever runs the game makes this a listener of <see cref="BetPlaced"/>, behind those
    /// that show the bet.
    /// </summary>
    public void MakeFirstDeal()
    {
        var playerHand = Player.Hands[0];
        var dealerHand = Dealer.Hand!;
        DealCard(playerHand, flipUp: true);
        DealCard(dealerHand, flipUp: true);
        DealCard(playerHand, flipUp: true);
        DealCard(dealerHand, flipUp: false);

        playerHandsForTurn.Clear();
        playerHandsForTurn.Enqueue(playerHand);
        FirstDealEnded?.SafeInvoke();
    }

    public void OnHintUsed(bool auto) => HintUsed?.SafeInvoke(auto);

    public void SetMercyDebugMode(MercyMechanic.DebugMode mode) => MercyMechanic.SetDebugMode(mode);

    public void ModifyDeckWithDebugCards(IReadOnlyList<Rank> ranks) => Deck.ModifyWithDebugCards(ranks);

    Deck NewDeck()
    {
        var deck = new Deck(settings.DeckCount);
        deck.YellowCardReached += OnYellowCardReached;
        return deck;
    }

    void OnYellowCardReached() => YellowCardReached?.SafeInvoke();

    void DealCard(Hand hand, bool flipUp)
    {
        var card = Deck.GetCard();
        hand.AddCard(card);
        CardDealt?.SafeInvoke(card, hand);
        if (flipUp) TurnUp(card, hand);
    }

    void TurnUp(Card card, Hand hand)
    {
        card.FlipUp();
        if (FlipUpCard == null) return;

        // Once the dealer cannot hit, the score is a single number, even for a soft hand.
        var text = hand.IsPlayerHand || Dealer.CanHit ? hand.ScoreText : hand.Score.ToString(CultureInfo.InvariantCulture);
        FlipUpCard.SafeInvoke(card, hand, text);
    }

    void FlipUpSecondDealerCard()
    {
        var hand = Dealer.Hand!;
        if (hand[1].IsFlippedDown) TurnUp(hand[1], hand);
    }

    void UpdatePlayerCredit(long value, string type, string subtype, bool insured)
    {
        if (value < 0) playerProfile.SubtractCredit(-value);
        else playerProfile.AddCredit(value);

        if (insured) subtype += "_insured";
        BlackjackAnalytics.Instance.LogCurrencyTransaction("Game_Screen", value, type, subtype);
        PlayerCreditUpdate?.SafeInvoke(value);
    }
}
