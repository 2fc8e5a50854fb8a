using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>The place of one hand on the table: its cards in a row, its bet, and its score.</summary>
public sealed class HandView : Component
{
    const float CardMoveTime = 0.3f;
    const float CardTurnTime = 0.15f;
    const float Spacing = 0.02f;
    const float SplitSpacing = 0.0125f;
    const float FirstCardX = -0.01f;

    // Farther right a tall window ends, or the shoe begins.
    const float LastCardX = 0.116f;
    const float DealersLastCardX = 0.07f;

    const float CardRise = 0.00125f;
    const int ChipsShownAfterSplit = 7;

    readonly ValueLabel upScore;
    readonly ValueLabel downScore;
    readonly Transform chipStackParent;
    ChipStack chipStack;
    GameSettings gameSettings = null!;

    public HandView(ValueLabel upScore, ValueLabel downScore, ChipStack chipStack, Transform chipStackParent)
    {
        this.upScore = upScore;
        this.downScore = downScore;
        this.chipStack = chipStack;
        this.chipStackParent = chipStackParent;
    }

    public event Action<CardView>? CardDealt;

    public event Action<CardView>? CardPulledIn;

    public event Action? ChipStackInsert;

    public event Action? ChipStackReduced;

    public Hand Hand { get; private set; } = null!;

    /// <summary>In the order in which they were dealt.</summary>
    public List<CardView> Cards { get; } = [];

    public bool IsSelected { get; private set; }

    public ChipStack ChipStack => chipStack;

    float CardSpacing => Hand.IsSplit ? SplitSpacing : Spacing;

    /// <summary>How far the row would reach beyond its end.</summary>
    float Overhang
    {
        get
        {
            var end = (Hand.IsPlayerHand ? LastCardX : DealersLastCardX) - Transform.Position.X;
            return MathF.Max(0, (CardSpacing * (Cards.Count - 1)) + FirstCardX - end);
        }
    }

    public void Initialize(Hand hand, GameSettings settings)
    {
        Hand = hand;
        gameSettings = settings;
        gameSettings.Changed += UpdateScoreVisibility;
        SetSelected(true);
        HideScores();
    }

    /// <summary>Deals a card from the shoe; <see cref="CardDealt"/> tells when it lies in its place.</summary>
    public void CreateCard(Card card, Transform initialPivot, bool playExitShoe)
    {
        var view = SkinController.Instance.CardTemplate.Copy().Get<CardView>()!;
        view.Initialize(card, playExitShoe);
        Cards.Add(view);
        view.Transform.Position = initialPivot.Position;
        view.Transform.Rotation = initialPivot.Rotation;
        view.Transform.SetParent(Transform);

        // First it comes out of the shoe by itself.
        view.TurnTo(Quaternion.Identity, CardTurnTime).After(CardMotions.ExitShoeTime);
        view.MoveLocal(GetCardPosition(), CardMoveTime, Ease.OutQuint).After(CardMotions.ExitShoeTime).Then(() => CardDealt?.Invoke(view));
        if (Overhang > 0) MakeRoom();
    }

    /// <summary>Where the last card belongs.</summary>
    public Vector3 GetCardPosition() => PositionOf(Cards.Count - 1);

    /// <summary>Shows the hand's cards where others were put in their place meanwhile.</summary>
    public void UpdateCards()
    {
        for (var i = 0; i < Cards.Count && i < Hand.CardsCount; i++)
        {
            if (Cards[i].Card != Hand[i]) Cards[i].Initialize(Hand[i], playExitShoe: true);
        }
    }

    /// <summary>The cards of a hand that waits for its turn are dimmed.</summary>
    public void SetSelected(bool selected)
    {
        if (IsSelected == selected) return;
        IsSelected = selected;
        foreach (var card in Cards) card.SetSelected(selected);
        upScore.Selected = downScore.Selected = selected && Hand.IsPlayerHand;
    }

    public void UpdateScore(string text)
    {
        upScore.Text = downScore.Text = text;
        UpdateScoreVisibility();
    }

    public void UpdateScoreVisibility()
    {
        if (Cards.Count == 0) return;
        upScore.Shown = gameSettings.CardCountEnabled && !Hand.IsPlayerHand;
        downScore.Shown = gameSettings.CardCountEnabled && Hand.IsPlayerHand;
    }

    public void PrepareForDiscard()
    {
        SetSelected(true);
        HideScores();
    }

    public void PlaceChip(Chip chip) => chipStack.AddChip(chip, animated: true);

    public void ClearBet() => chipStack.Clear();

    public ChipStack DuplicateChipStack() => chipStack.Object.Copy(chipStack.Transform.Parent).Get<ChipStack>()!;

    /// <summary>Two stacks stand close together, so both become low.</summary>
    public void ReduceChipStackForSplit() => StartRoutine(ReduceChipStack());

    public void InsertChipStack(ChipStack newChipStack)
    {
        newChipStack.Transform.SetParent(chipStackParent);
        newChipStack.MoveLocal(Vector3.Zero, CardMoveTime).Then(() =>
        {
            chipStack.Object.Destroy();
            chipStack = newChipStack;
            ChipStackInsert?.Invoke();
        });
    }

    /// <summary>Removes a card from this hand. It stays where it lies until another hand pulls it in.</summary>
    public CardView PullOutCard(Card card)
    {
        var view = Cards.First(shown => shown.Card == card);
        Cards.Remove(view);
        view.Transform.SetParent(Transform.Parent);
        return view;
    }

    public void PullInCard(CardView cardView)
    {
        Cards.Add(cardView);
        cardView.Transform.SetParent(Transform);
        cardView.MoveLocal(GetCardPosition(), CardMoveTime, Ease.OutQuint).Then(() => CardPulledIn?.Invoke(cardView));
    }

    protected override void OnDestroyed()
    {
        if (gameSettings != null!) gameSettings.Changed -= UpdateScoreVisibility;
    }

    /// <summary>The cards of a long hand move over for the next one.</summary>
    void MakeRoom()
    {
        for (var i = 0; i < Cards.Count - 1; i++) Cards[i].MoveLocal(PositionOf(i), CardMoveTime, Ease.OutQuint).After(CardMotions.ExitShoeTime);
    }

    Vector3 PositionOf(int card) => new((CardSpacing * card) + FirstCardX - Overhang, (card + 1) * CardRise, 0);

    void HideScores() => upScore.Shown = downScore.Shown = false;

    IEnumerator<Wait?> ReduceChipStack()
    {
        // Chip by chip, so that a high pile sinks and doesn't break off.
        for (var most = Math.Min(chipStack.Chips.Count, chipStack.MaxNumberOfChips); most > ChipsShownAfterSplit; most--)
        {
            chipStack.SetMaxNumberOfChips(most);
            yield return null;
        }

        yield return chipStack.SetMaxNumberOfChips(ChipsShownAfterSplit);
        ChipStackReduced?.Invoke();
    }
}
