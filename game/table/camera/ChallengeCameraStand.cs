using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>Holds the camera of the daily challenge: over the notebook, or over the cards with the answers beside them.</summary>
public sealed class ChallengeCameraStand(Camera camera) : Component
{
    // The shapes, as width by height, for which the places were made. Narrower windows see them from farther away.
    const float NarrowestWide = 1.42f;
    const float NarrowestTall = 9 / 16f;

    /// <summary>A tall window that is squarer than this would cut through the words of the left page, so it shows both pages.</summary>
    const float BothPagesFrom = 0.8f;

    /// <summary>The camera arrives from this much farther away.</summary>
    const float Approach = 0.12f;

    static readonly Place WideNotebook = new(new(0, 0.008f, -0.003f), 73, 0.708f, 22);
    static readonly Place WideChallenge = new(new(-0.05f, 0, -0.005f), 62, 0.732f, 26);
    static readonly Place TallNotebook = new(new(0.0875f, 0.008f, 0.008f), 72, 0.784f, 24);
    static readonly Place TallBothPages = new(new(0, 0.008f, 0.008f), 72, 1.12f, 24);
    static readonly Place TallChallenge = new(new(-0.011f, 0, 0.012f), 67, 1.204f, 24);

    /// <summary>0 over the notebook, 1 over the cards.</summary>
    public float Challenge { get; set; }

    /// <summary>0 for tall windows, 1 for wide ones.</summary>
    public float Wide { get; set; } = 1;

    /// <summary>1 as the player comes to the table, 0 once there.</summary>
    public float Arriving { get; set; }

    /// <summary>The fraction of the way to the cards that is covered, with a soft start and a soft stop.</summary>
    public float Travelled => Challenge * Challenge * (3 - (2 * Challenge));

    protected override void OnLateUpdate()
    {
        var shape = Game.Screen.Size.X / Game.Screen.Size.Y;
        var tall = Place.Between(shape > BothPagesFrom ? TallBothPages : TallNotebook, TallChallenge, Travelled);
        var place = Place.Between(tall, Place.Between(WideNotebook, WideChallenge, Travelled), Wide);
        var back = MathF.Max(1, float.Lerp(NarrowestTall, NarrowestWide, Wide) / shape) + (Approach * Arriving);

        var turn = Turn.Degrees(-place.Pitch, 0, 0);
        Transform.LocalRotation = turn;
        Transform.LocalPosition = place.LooksAt + Vector3.Transform(new(0, 0, place.Distance * back), turn);
        camera.FieldOfView = place.FieldOfView;
    }

    readonly record struct Place(Vector3 LooksAt, float Pitch, float Distance, float FieldOfView)
    {
        public static Place Between(Place from, Place to, float part) => new(
            Vector3.Lerp(from.LooksAt, to.LooksAt, part),
            float.Lerp(from.Pitch, to.Pitch, part),
            float.Lerp(from.Distance, to.Distance, part),
            float.Lerp(from.FieldOfView, to.FieldOfView, part));
    }
}
