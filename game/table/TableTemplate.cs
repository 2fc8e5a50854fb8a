using System.Numerics;
using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>Builds the table of one room, with everything that always stands on it.</summary>
public static class TableTemplate
{
    const float DealerHand = -0.137f;
    const float PlayerHand = 0.107f;
    const float BetPlace = 0.0215f;

    // From the middle to either hand after a split.
    const float SplitHand = 0.076f;

    public static SceneObject Build(TableArt art, TablePieces pieces, out TablePlaces places)
    {
        var table = TablePieces.Shown("Table", art.Table);
        table.Add(new RoomLight(art.Room.Light.Values));
        table.Add(new SkinController(pieces.Card));
        table.Add(TablePieces.Shown("Rules", art.Rules.Piece));
        table.Add(MakeCamera());

        var hands = Pivot(table, "PlayerHands", new(0, 0, PlayerHand));
        var first = Pivot(hands, "FirstHand", default);
        var second = Pivot(hands, "SecondHand", new(SplitHand * 2, 0, 0));
        first.Add(MakeRing(art));

        var shoe = MakeShoe(art, table);
        places = new()
        {
            DealerHandPivot = Pivot(table, "DealerHand", new(0, 0, DealerHand)).Transform,
            PlayerHandsParent = hands.Transform,
            PlayerHandsPivots = [first.Transform, second.Transform],
            ShoePivot = shoe.Find("ShoeMouth")!.Transform,
            ShoeShufflePivot = shoe.Find("ShoeTop")!.Transform,
            ShoeCardsObjects = [shoe.Find("ShoeCards")!],
            DealerChipsPivot = Pivot(table, "DealerChips", new(0, 0.02f, -0.36f)).Transform,
            PlayerChipsPivot = Pivot(table, "PlayerChips", new(0, 0.02f, 0.34f)).Transform,
            InsuranceChipsPivot = Pivot(table, "InsuranceChips", new(0.062f, 0, -0.027f)).Transform,
            DiscardPile = MakeDiscardPile(art, table),
        };
        return table;
    }

    static SceneObject Pivot(SceneObject parent, string name, Vector3 place)
    {
        var pivot = parent.Add(new SceneObject(name));
        pivot.Transform.LocalPosition = place;
        return pivot;
    }

    static SceneObject MakeRing(TableArt art)
    {
        var ring = TablePieces.Shown("BetRing", art.Ring.Print);
        ring.Transform.LocalPosition = new(0, 0, BetPlace - PlayerHand);
        return ring;
    }

    static SceneObject MakeCamera()
    {
        var camera = new Camera();
        var animator = new Animator();
        var orientation = new CameraOrientationTweaks(animator);
        return new("TableCamera", camera, new CameraStand(camera), animator, orientation, new CameraModeSwitcher(animator, orientation));
    }

    static SceneObject MakeShoe(TableArt art, SceneObject table)
    {
        var shoe = TablePieces.Shown("Shoe", art.Shoe.Box);
        StandByWindow(table, shoe, new(0.182f, 0, -0.172f), -15, new(0.248f, 0, -0.098f), -21);
        shoe.Add(TablePieces.Shown("ShoeCards", art.Shoe.Cards));
        var mouth = Pivot(shoe, "ShoeMouth", new(0, 0.004f, 0.088f));
        mouth.Transform.LocalRotation = Turn.Degrees(0, 90, 0);
        Pivot(shoe, "ShoeTop", new(0, 0.05f, 0));
        return shoe;
    }

    static DiscardPile MakeDiscardPile(TableArt art, SceneObject table)
    {
        var tray = TablePieces.Shown("DiscardTray", art.Tray);
        StandByWindow(table, tray, new(-0.186f, 0, -0.168f), 6, new(-0.256f, 0, -0.106f), 7);
        var pile = new DiscardPile();
        var cards = tray.Add(new SceneObject("DiscardPile", pile));
        cards.Transform.LocalPosition = new(0, TableArt.TrayHeight - 0.001f, 0);

        // The pile grows along its own z, and cards lie closer on it than in the air.
        cards.Transform.LocalRotation = Turn.Degrees(90, 0, 0);
        cards.Transform.LocalScale = new(1, 1, 0.28f);
        return pile;
    }

    static void StandByWindow(SceneObject table, SceneObject thing, Vector3 tall, float tallDegrees, Vector3 wide, float wideDegrees)
    {
        thing.Add(new LocalPositionOrientationTweaks(
            Pivot(table, thing.Name + "Portrait", tall).Transform, Pivot(table, thing.Name + "Landscape", wide).Transform));
        thing.Add(new LocalRotationOrientationTweaks(tallDegrees, wideDegrees));
        table.Add(thing);
    }
}
