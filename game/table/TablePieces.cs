/*
 * Builds the template objects from which cards, chips, stacks and hands are copied. The
 * constructor makes them in order of need, and the parts nest: a hand contains a copy of the chip
 * stack, and both carry plates from MakePlate. The components receive direct references to the
 * renderers and labels of their own children, so a change to the structure of a template has to be
 * matched in what its component is given.
 */
using System.Numerics;
using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>What is put on the table again and again: cards, chips, stacks and hands, as templates to copy.</summary>
public sealed class TablePieces
{
    // Metres in front of the middle of the thing that a plate belongs to.
    const float BetPlate = 0.026f;
    const float ScorePlate = 0.057f;

    const float CardsToBet = -0.0855f;

    readonly TableArt art;

    public TablePieces(TableArt art)
    {
        this.art = art;
        Cloth = new(art.Room.Cloth, art.Cloth);
        // MakeCard reads RegularBack and MakeHand copies ChipStack, so both have to be set before
        // those calls.
        RegularBack = Skin(art.Cards.RegularBack);
        ChallengeBack = Skin(art.Cards.ChallengeBack);
        Card = MakeCard();
        Chips = new("Chips", [.. Enumerable.Range(0, ChipModel.Looks).Select(MakeChip)]);
        ChipStack = MakeChipStack();
        Hand = MakeHand();
    }

    public TableSkin Cloth { get; }

    public CardBackSkin RegularBack { get; }

    public CardBackSkin ChallengeBack { get; }

    public SceneObject Card { get; }

    public ChipSet Chips { get; }

    public SceneObject ChipStack { get; }

    /// <summary>Its cards lie around its origin; a player's bet stands behind them.</summary>
    public SceneObject Hand { get; }

    /// <summary>An object that shows these pieces.</summary>
    public static SceneObject Shown(string name, params IReadOnlyList<Piece> pieces) => new(name, Renderer(pieces));

    /// <summary>
    /// Mesh and material of a piece end up at the same index, which is what ties them together.
    /// </summary>
    static MeshRenderer Renderer(params IReadOnlyList<Piece> pieces) =>
        new([.. pieces.Select(piece => piece.Mesh)], [.. pieces.Select(piece => piece.Material)]);

    static CardBackSkin Skin(CardBackPictures pictures) => new(pictures.OnCards, pictures.Preview);

    SceneObject MakeCard()
    {
        var cards = art.Cards;
        // The ace of hearts is just the picture that the template starts with; CardView receives
        // the fronts of the four suits.
        var front = new MeshRenderer(CardModel.Front, CardModel.Material(cards.FrontPicture(Suit.Hearts, Rank.Ace)));
        var back = new MeshRenderer(CardModel.Back, CardModel.Material(RegularBack.Texture));
        var shadow = Shown("Shadow", cards.Shadow());
        var animator = new Animator(CardMotions.Machine);
        var card = new SceneObject("Card", animator, new CardView(animator, front, back, shadow, Fronts(), RegularBack));
        // The motions look for a child of this name. Front and back hang on it and turn with it,
        // while the shadow hangs on the card itself and so takes no part in a flip.
        var body = card.Add(new SceneObject(CardMotions.Body));
        body.Add(new SceneObject("Front", front));
        body.Add(new SceneObject("Back", back));
        card.Add(shadow);
        return card;
    }

    CardFrontSkin Fronts()
    {
        return new(Of(Suit.Hearts), Of(Suit.Diamonds), Of(Suit.Spades), Of(Suit.Clubs));

        // Pictures stand in the order of the enum's values, so an index into the array follows the
        // order of Rank.
        Texture[] Of(Suit suit) => [.. Enum.GetValues<Rank>().Select(rank => art.Cards.FrontPicture(suit, rank))];
    }

    SceneObject MakeChip(int look)
    {
        var body = new MeshRenderer(ChipModel.Shape, art.Chips.Material(look, 0));
        var shadow = Shown("Shadow", art.Chips.Shadow());
        var chip = new SceneObject("Chip", body, new Chip(body, shadow, art.Chips, look));
        chip.Add(shadow);
        return chip;
    }

    SceneObject MakeChipStack()
    {
        var shadow = Shown("Shadow", art.Chips.Shadow());
        shadow.Active = false;
        var plate = MakePlate("Value", small: true, out var label);
        plate.Transform.LocalPosition = new(0, 0, BetPlate);
        var stack = new SceneObject("ChipStack", new ChipStack(shadow.Get<MeshRenderer>()!, label));
        stack.Add(shadow);
        stack.Add(plate);
        return stack;
    }

    SceneObject MakeHand()
    {
        var up = MakePlate("UpScore", small: false, out var upLabel);
        var down = MakePlate("DownScore", small: false, out var downLabel);
        up.Transform.LocalPosition = new(0, 0, -ScorePlate);
        down.Transform.LocalPosition = new(0, 0, ScorePlate);
        // A copy, so that ChipStack itself stays a free template without a parent.
        var chips = ChipStack.CopyAsTemplate();
        var bet = new SceneObject("Bet");
        bet.Transform.LocalPosition = new(0, 0, CardsToBet);
        bet.Add(chips);
        var hand = new SceneObject("Hand", new HandView(upLabel, downLabel, chips.Get<ChipStack>()!, bet.Transform));
        hand.Add(up);
        hand.Add(down);
        hand.Add(bet);
        return hand;
    }

    SceneObject MakePlate(string name, bool small, out ValueLabel label)
    {
        // Face and shadow start without meshes, and the label holds both renderers. The plate
        // begins inactive and at scale zero, so whoever shows it has to change both.
        var face = new MeshRenderer([], []);
        var shadow = new MeshRenderer([], []);
        label = new ValueLabel(art, face, shadow, small);
        var plate = new SceneObject(name, label) { Active = false };
        plate.Transform.LocalScale = Vector3.Zero;
        plate.Add(new SceneObject("Face", face));
        plate.Add(new SceneObject("Shadow", shadow));
        return plate;
    }
}
