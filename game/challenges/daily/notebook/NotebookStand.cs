using System.Numerics;
using Blackjack.Look;
using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>Puts the notebook and its pencil in their places. They travel with the camera, to make room for the cards.</summary>
public sealed class NotebookStand(ChallengeCameraStand camera, Transform pencil) : Component
{
    const float OutOfSight = 0.42f;

    /// <summary>How high the pencil is lifted on its way onto the page.</summary>
    const float Hop = 0.03f;

    static readonly Vector3 BesideTheCards = new(0.122f, 0, -0.029f);

    // The pencil's places; the last number is its turn in degrees.
    static readonly Vector4 BelowTheBook = new(0.158f, 0, 0.147f, 7);
    static readonly Vector4 BesideTheBook = new(0.197f, 0, 0.02f, 86);
    static readonly Vector4 OnThePage = new(0.058f, Leaf.Cover + Leaf.RightPile, 0.006f, 81);

    /// <summary>1 before it has come and after it has left, 0 on the table.</summary>
    public float Away { get; set; } = 1;

    /// <summary>1 while it makes room for a reward.</summary>
    public float Aside { get; set; }

    /// <summary>0 for tall windows, 1 for wide ones.</summary>
    public float Wide { get; set; } = 1;

    protected override void OnLateUpdate()
    {
        var travelled = camera.Travelled;
        Transform.LocalPosition = (BesideTheCards * travelled) + new Vector3(0, 0, OutOfSight * MathF.Max(Away, Aside));

        // The pencil waits until the turning leaf is out of its way.
        var late = travelled * travelled * travelled;
        var place = Vector4.Lerp(Vector4.Lerp(BelowTheBook, BesideTheBook, Wide), OnThePage, late);
        pencil.LocalPosition = new(place.X, place.Y + (Hop * 4 * late * (1 - late)), place.Z);
        pencil.LocalRotation = Turn.Degrees(0, place.W, 0);
    }
}
