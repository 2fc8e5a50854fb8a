using System.Numerics;
using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>What stands on every table, whichever game is played there.</summary>
static class TableFurniture
{
    public static SceneObject Pivot(SceneObject parent, string name, Vector3 place, float degrees = 0)
    {
        var pivot = parent.Add(new SceneObject(name));
        pivot.Transform.LocalPosition = place;
        pivot.Transform.LocalRotation = Turn.Degrees(0, degrees, 0);
        return pivot;
    }

    /// <param name="stand">The component that moves the camera.</param>
    public static SceneObject CameraOn(Camera camera, Component stand)
    {
        var animator = new Animator();
        var orientation = new CameraOrientationTweaks(animator);
        return new("TableCamera", camera, stand, animator, orientation, new CameraModeSwitcher(animator, orientation));
    }

    public static SceneObject Shoe(TableArt art)
    {
        var shoe = TablePieces.Shown("Shoe", art.Shoe.Box);
        var cards = shoe.Add(TablePieces.Shown("ShoeCards", art.Shoe.Deck));
        cards.Add(TablePieces.Shown("CutCard", art.Shoe.CutCard));
        cards.Add(TablePieces.Shown("NextCard", art.Shoe.Next));
        Pivot(shoe, "ShoeMouth", new(0, 0.004f, 0.088f), 90);

        // A shuffled stack that lies here has its topmost card where the next card of the shoe leans.
        var deck = Pivot(shoe, "ShoeDeck", new(0, 0.017f, 0.018f));
        deck.Transform.LocalScale = new(ShoeModel.Scale);
        Pivot(deck, "ShoeSlope", default).Transform.LocalRotation = ShuffleDeckAction.Leaning;
        return shoe;
    }

    public static SceneObject DiscardTray(TableArt art, out DiscardPile pile)
    {
        var tray = TablePieces.Shown("DiscardTray", art.Tray);

        // Half of the cards to shuffle are a little thicker than the full pile.
        Pivot(tray, "TrayTop", new(0, TableArt.TrayHeight - 0.0017f, 0), -90);
        pile = new DiscardPile();
        var cards = tray.Add(new SceneObject("DiscardPile", pile));
        cards.Transform.LocalPosition = new(0, TableArt.TrayHeight - 0.001f, 0);

        // The pile grows along its own z, and cards lie closer on it than in the air.
        cards.Transform.LocalRotation = Turn.Degrees(90, 0, 0);
        cards.Transform.LocalScale = new(1, 1, 0.28f);
        return tray;
    }
}
