/*
 * Builds a still picture of a table: art for the garden room becomes felt, shoe and tray, each an
 * object with its own place and turn, and a fixed camera is added. Build assembles them through
 * Thing and Look. Nothing here reads a game or a table's settings, so the printed payouts are
 * constants.
 */
using System.Numerics;
using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>The table before anybody has sat down, and the camera that looks at it.</summary>
static class EmptyTable
{
    public static SceneObject Build(Style style)
    {
        var art = new TableArt(style.Fonts, TableRoom.GardenRoom);
        art.Rules.Show(new() { BlackjackPays = (3, 2), DealerStandsOnAll17s = true, InsurancePays = (2, 1) });
        var table = new SceneObject("Table", new RoomLight(art.Room.Light.Values));
        table.Add(Thing("Felt", [.. art.Table, art.Rules.Piece, art.Ring.Print]));
        table.Add(Thing("Shoe", [.. art.Shoe.Box, .. art.Shoe.Cards], new(0.248f, 0, -0.098f), turned: -21));
        table.Add(Thing("Tray", art.Tray, new(-0.256f, 0, -0.106f), turned: 7));
        table.Add(Look(new(0, 0.631f, 0.418f), new(0, 0, 0.0085f)));
        return table;
    }

    static SceneObject Thing(string name, IReadOnlyList<Piece> pieces, Vector3 place = default, float turned = 0)
    {
        // Mesh and material are matched by index, so both lists have to come from the same pieces
        // in the same order.
        var thing = new SceneObject(name, new MeshRenderer([.. pieces.Select(piece => piece.Mesh)], [.. pieces.Select(piece => piece.Material)]));
        thing.Transform.LocalPosition = place;
        thing.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(turned));
        return thing;
    }

    static SceneObject Look(Vector3 from, Vector3 at)
    {
        var camera = new SceneObject("Camera", new Camera { FieldOfView = 32 });
        camera.Transform.LocalPosition = from;
        // Only the pitch is worked out; X is ignored. With the values from Build, 0.631 up and
        // 0.4095 back give about 57 degrees downwards.
        camera.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -MathF.Atan2(from.Y - at.Y, from.Z - at.Z));
        return camera;
    }
}
