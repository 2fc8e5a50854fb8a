using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>Holds the table's camera and moves it between its places: close for the bet, higher for the deal, one of each for tall windows.</summary>
public sealed class CameraStand(Camera camera) : Component
{
    // A table that is cut off at its sides looks wrong: narrower windows see it from farther away.
    const float NarrowestWide = 4 / 3f;
    const float NarrowestTall = 9 / 16f;

    static readonly Place WideBet = new(-0.002f, 43, 0.462f, 43);
    static readonly Place WideDeal = new(0.0085f, 57, 0.752f, 32);
    static readonly Place TallBet = new(0.005f, 48, 0.66f, 42);
    static readonly Place TallDeal = new(0.034f, 63, 0.80f, 42);

    readonly Camera camera = camera;

    /// <summary>0 at the place for the bet, 1 at the one for the deal.</summary>
    public float Deal { get; set; }

    /// <summary>0 for tall windows, 1 for wide ones.</summary>
    public float Wide { get; set; } = 1;

    protected override void OnLateUpdate()
    {
        var part = Deal * Deal * (3 - (2 * Deal));
        var place = Place.Between(Place.Between(TallBet, TallDeal, part), Place.Between(WideBet, WideDeal, part), Wide);
        var size = Game.Screen.Size;
        var distance = place.Distance * MathF.Max(1, float.Lerp(NarrowestTall, NarrowestWide, Wide) * size.Y / size.X);
        var turn = Turn.Degrees(-place.Pitch, 0, 0);
        Transform.LocalRotation = turn;
        Transform.LocalPosition = new Vector3(0, 0, place.Middle) + Vector3.Transform(new(0, 0, distance), turn);
        camera.FieldOfView = place.FieldOfView;
    }

    /// <summary>Where the camera looks (metres in front of the middle of the table), how steeply, and from how far away.</summary>
    readonly record struct Place(float Middle, float Pitch, float Distance, float FieldOfView)
    {
        public static Place Between(Place from, Place to, float part) => new(
            float.Lerp(from.Middle, to.Middle, part),
            float.Lerp(from.Pitch, to.Pitch, part),
            float.Lerp(from.Distance, to.Distance, part),
            float.Lerp(from.FieldOfView, to.FieldOfView, part));
    }
}
