/*
 * Builds the scene object of a table together with the pivots that things are later placed on or
 * moved to. Build creates a template, whose constructor makes the table itself; Furnish then hangs
 * everything on it and returns the places, which go out through the out parameter. The order
 * within Furnish matters: the shoe and the discard tray are added before MakeShuffler looks up
 * pieces by name, and the skin controller comes after the shuffler it is given. Whatever stands
 * differently in portrait and landscape goes through StandByWindow.
 */
using System.Numerics;
using Blackjack.Look;
using Engine;
using static Blackjack.TableFurniture;

namespace Blackjack;

/// <summary>Builds the table of one room, with everything that always stands on it.</summary>
public sealed class TableTemplate
{
    /// <summary>
    /// Offsets along z from the table's own origin: the dealer's side is negative, the player's
    /// positive.
    /// </summary>
    const float DealerHand = -0.137f;
    const float PlayerHand = 0.107f;
    const float BetPlace = 0.0215f;

    // From the middle to either hand after a split.
    const float SplitHand = 0.076f;

    readonly TableArt art;
    readonly TablePieces pieces;

    TableTemplate(TableArt art, TablePieces pieces)
    {
        this.art = art;
        this.pieces = pieces;
        Table = TablePieces.Shown("Table", art.Table);
    }

    SceneObject Table { get; }

    public static SceneObject Build(TableArt art, TablePieces pieces, out TablePlaces places)
    {
        var template = new TableTemplate(art, pieces);
        places = template.Furnish();
        return template.Table;
    }

    TablePlaces Furnish()
    {
        Table.Add(new RoomLight(art.Room.Light.Values));
        var camera = new Camera();
        Table.Add(CameraOn(camera, new CameraStand(camera)));
        Table.Add(new SceneObject("Sounds", new SoundContainer()));
        var rules = Table.Add(TablePieces.Shown("Rules", art.Rules.Piece));
        var decals = rules.Add(new TableDecalView(art.Rules));

        // The second hand lies 0.152 to the side of the first. When this parent goes to x = -0.076
        // after a split, the hands stand at -0.076 and 0.076, evenly about the middle.
        var hands = Pivot(Table, "PlayerHands", new(0, 0, PlayerHand));
        var first = Pivot(hands, "FirstHand", default);
        var second = Pivot(hands, "SecondHand", new(SplitHand * 2, 0, 0));
        var ring = first.Add(MakeRing());
        var glow = ring.Add(TablePieces.Shown("Glow", art.Ring.Glow));
        glow.Active = false;
        ring.Add(new BetRingGlow(glow.Get<MeshRenderer>()!));
        second.Add(new SplitBetRing(second.Add(MakeRing())));

        var tallSplit = Pivot(Table, "HandsAfterSplitPortrait", new(-SplitHand, 0, PlayerHand)).Transform;
        var wideSplit = Pivot(Table, "HandsAfterSplitLandscape", new(-SplitHand, 0, PlayerHand)).Transform;

        var shoe = Shoe(art);
        StandByWindow(shoe, Table, new(0.182f, 0, -0.172f), -15, new(0.248f, 0, -0.098f), -21);
        // Find goes by name, so these names have to match the ones inside the shoe; without a
        // NextCard, Get would be called on null.
        var yellowCard = MakeYellowCard(shoe.Find("CutCard")!, out var yellowCardOnTable);
        var nextCard = shoe.Find("NextCard")!.Get<MeshRenderer>()!;
        var discardPile = MakeDiscardPile();
        var shuffler = MakeShuffler();
        Table.Add(new SkinController(
            Table.Get<MeshRenderer>()!, pieces.Cloth, pieces.Card, [nextCard], pieces.RegularBack, pieces.ChallengeBack, shuffler.Object));
        return new()
        {
            DealerHandPivot = Pivot(Table, "DealerHand", new(0, 0, DealerHand)).Transform,
            PlayerHandsParent = hands.Transform,
            PortraitPlayerHandsSplitPosition = tallSplit,
            LandscapePlayerHandsSplitPosition = wideSplit,
            SplitTweaks = hands.Add(new LocalPositionOrientationTweaks(tallSplit, wideSplit, active: false)),
            PlayerHandsPivots = [first.Transform, second.Transform],
            ShoePivot = shoe.Find("ShoeMouth")!.Transform,
            ShoeShufflePivot = shoe.Find("ShoeDeck")!.Transform,
            ShoeCardsObjects = [shoe.Find("ShoeCards")!],
            DealerChipsPivot = Pivot(Table, "DealerChips", new(0, 0.02f, -0.46f)).Transform,
            PlayerChipsPivot = Pivot(Table, "PlayerChips", new(0, 0.02f, 0.42f)).Transform,
            InsuranceChipsPivot = Pivot(Table, "InsuranceChips", new(0.068f, 0, 0.008f)).Transform,
            YellowCard = yellowCard,
            YellowCardOnTablePivot = yellowCardOnTable,
            DecalView = decals,
            DiscardPile = discardPile,
            Shuffler = shuffler,
        };
    }

    SceneObject MakeRing()
    {
        var ring = TablePieces.Shown("BetRing", art.Ring.Print);
        // The ring hangs from a hand's pivot and not from the table, so the hand's own offset is
        // taken off: 0.0215 - 0.107 = -0.0855. It thus lies at z = 0.0215 on the table and goes
        // along when the hands are moved.
        ring.Transform.LocalPosition = new(0, 0, BetPlace - PlayerHand);
        return ring;
    }

    /// <summary>
    /// The card begins at its home pivot, turned by -84 degrees, the same turn that its place on
    /// the table has in both orientations.
    /// </summary>
    Transform MakeYellowCard(SceneObject inShoe, out Transform onTable)
    {
        var home = Pivot(Table, "YellowCardHome", default);
        var pivot = new SceneObject("YellowCardOnTable");
        StandByWindow(pivot, home, new(-0.185f, 0.0006f, -0.070f), -84, new(-0.168f, 0.0006f, -0.118f), -84);
        onTable = pivot.Transform;

        var card = Pivot(home, "YellowCard", default, -84);
        var body = card.Add(TablePieces.Shown("YellowCardBody", art.Cards.CutCard()));
        card.Add(new YellowCard(onTable, inShoe, body));
        return card.Transform;
    }

    DiscardPile MakeDiscardPile()
    {
        StandByWindow(DiscardTray(art, out var pile), Table, new(-0.186f, 0, -0.168f), 6, new(-0.256f, 0, -0.106f), 7);
        return pile;
    }

    // One half are the played cards, the other those left in the shoe. They lie on their long sides and meet with their short ones.
    Shuffler MakeShuffler()
    {
        const float apart = 0.09f, meet = 0.040f, above = 0.0008f;
        var place = Pivot(Pivot(Table, "ShufflerPlace", new(0, 0, -0.045f)), "Shuffler", default);
        var left = MakeHalf("Left", -1, from: "TrayTop");
        var right = MakeHalf("Right", 1, from: "ShoeSlope");
        return place.Add(new Shuffler(left, right, Pivot(place, "YellowCardPosition", default, -90).Transform) { VerticalSpacing = 0.0022f });

        // The side mirrors a half: with -1 the left one is turned by 90 degrees, starts at x =
        // -0.09 and shuffles at x = -0.04; with 1 the right one has -90, 0.09 and 0.04. The piece
        // named by from has to be on the table already.
        Shuffler.Half MakeHalf(string name, int side, string from) => new(
            Table.Find(from)!.Transform,
            Pivot(place, name + "Stack", default, -90 * side).Transform,
            Pivot(place, name + "StackStart", new(apart * side, above, 0), -90 * side).Transform,
            Pivot(place, name + "StackShuffle", new(meet * side, above, 0)).Transform);
    }

    /// <summary>
    /// Both pivots belong to the parent and not to the thing, which would otherwise carry its own
    /// targets along as it moves. They are named after the thing, so YellowCardOnTable gets
    /// YellowCardOnTablePortrait and YellowCardOnTableLandscape.
    /// </summary>
    static void StandByWindow(SceneObject thing, SceneObject parent, Vector3 tall, float tallDegrees, Vector3 wide, float wideDegrees)
    {
        thing.Add(new LocalPositionOrientationTweaks(
            Pivot(parent, thing.Name + "Portrait", tall).Transform, Pivot(parent, thing.Name + "Landscape", wide).Transform));
        thing.Add(new LocalRotationOrientationTweaks(tallDegrees, wideDegrees));
        parent.Add(thing);
    }
}
