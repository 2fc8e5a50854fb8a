/*
 * Builds the scene of the daily challenge: a table object that carries the furniture, camera,
 * notebook and controllers, and a chip tray next to it. The art and pieces come first, since
 * everything placed later draws on them. The camera stand must exist before the notebook, which is
 * built with it, and the notebook, shoe and discard pile before the table controller, which
 * receives them.
 */
using System.Numerics;
using Blackjack.Look;
using Engine;
using static Blackjack.TableFurniture;

namespace Blackjack.DailyChallenges;

/// <summary>The table of the daily challenge. Shoe and cards keep to the left, because the notebook needs the right.</summary>
static class ChallengeScene
{
    public const string Name = "DailyChallenge";

    /// <summary>
    /// The x shared by both hands and the printed rule, which keeps them in one column. In z they
    /// are 0.066 apart: dealer at -0.095, print at -0.029, player at 0.037.
    /// </summary>
    const float Hands = -0.105f;

    static readonly Vector3 PlayerHand = new(Hands, 0, 0.037f);

    public static IEnumerable<SceneObject> Build(Style style)
    {
        var art = new TableArt(style.Fonts, TableRoom.GardenRoom);
        var pieces = new TablePieces(art);
        var table = TablePieces.Shown("Table", art.Table);
        table.Add(new RoomLight(art.Room.Light.Values));
        table.Add(new SceneObject("Sounds", new SoundContainer()));
        Put("Rule", TablePieces.Shown("Print", ChallengeRulePrint.Piece(style.Fonts, art.Room)), new(Hands, 0, -0.029f));

        var camera = new Camera();
        var stand = new ChallengeCameraStand(camera);
        table.Add(CameraOn(camera, stand));

        var shoe = Put("ShoePlace", Shoe(art), new(-0.292f, 0, -0.062f), 17);
        // Found by name in what Shoe builds, like ShoeMouth below; renaming either there would
        // give a null reference here. The same renderer goes to the SkinController together with
        // both card backs.
        var nextCard = shoe.Find("NextCard")!.Get<MeshRenderer>()!;
        nextCard.Material.Texture = pieces.ChallengeBack.Texture;
        table.Add(new SkinController(
            table.Get<MeshRenderer>()!, pieces.Cloth, pieces.Card, [nextCard], pieces.RegularBack, pieces.ChallengeBack, shoe));
        Put("DiscardPlace", DiscardTray(art, out var discardPile), new(-0.28f, 0, 0.116f), -6);

        // The visualizer is a shared instance, so it has to be told where this table's player hand
        // lies.
        RewardVisualizer.Instance.dailyChallengeRewardPivot.Position = PlayerHand;

        var notebook = NotebookTemplate.Build(style, stand);
        table.Add(notebook.Object);
        table.Add(new DailyChallengeTableController
        {
            Notebook = notebook,
            DealerHandPivot = Pivot(table, "DealerHand", new(Hands, 0, -0.095f)).Transform,
            PlayerHandPivot = Pivot(table, "PlayerHand", PlayerHand).Transform,
            ShoePivot = shoe.Find("ShoeMouth")!.Transform,
            HandTemplate = pieces.Hand,
            DiscardPile = discardPile,
        });
        table.Add(new DailyChallengeGameMode());

        // Nothing is bet here, but rewards take their chips from the tray.
        return [table, ChipTrayTemplate.Build(style, pieces.Chips, art.Room.Light, tableCamera: null)];

        SceneObject Put(string name, SceneObject thing, Vector3 place, float degrees = 0) => Pivot(table, name, place, degrees).Add(thing);
    }
}
