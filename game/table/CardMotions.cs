using System.Numerics;
using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>How a card moves by itself: out of the shoe, over, a corner up for the dealer, and through a shuffle.</summary>
public static class CardMotions
{
    public const string Flip = "Flip";
    public const string Peek = "Peek";
    public const string PlayExitShoe = "PlayExitShoe";
    public const string ShuffleRaise = "ShuffleRaise";
    public const string ShuffleRelease = "ShuffleRelease";
    public const string FaceDown = "FaceDown";

    /// <summary>The child that the motions move; the card's own place belongs to whoever deals it.</summary>
    public const string Body = "Body";

    static readonly Quaternion Down = Turn.Degrees(0, 0, 180);
    static readonly Quaternion Up = Quaternion.Identity;

    // A turning card stands on its edge half-way, so it has to rise by half its width.
    const float FlipHeight = (CardModel.Width / 2) + 0.004f;

    public static readonly StateMachine Machine = new StateMachine("Card")
        .State("New", Lying("New", Down))
        .State("ExitShoe", ExitShoe())
        .State(FaceDown, Lying("FaceDown", Down))
        .State("FlipUp", Flipping("FlipUp", Down, Up, 0.25f))
        .State("FaceUp", Lying("FaceUp", Up))
        .State("FlipDown", Flipping("FlipDown", Up, Down, 0.15f))
        .State("Peek", Peeking())
        .State("Raised", Raising())
        .State("Released", Releasing())
        .Go("New", "ExitShoe", when: PlayExitShoe)
        .Go("New", FaceDown, unless: PlayExitShoe)
        .Go("ExitShoe", FaceDown, exitTime: 1)
        .Go(FaceDown, "FlipUp", on: Flip)
        .Go(FaceDown, "Peek", on: Peek)
        .Go(FaceDown, "Raised", on: ShuffleRaise)
        .Go("FlipUp", "FaceUp", exitTime: 1)
        .Go("FaceUp", "FlipDown", on: Flip)
        .Go("FlipDown", FaceDown, exitTime: 1)
        .Go("Peek", FaceDown, exitTime: 1)
        .Go("Raised", "Released", on: ShuffleRelease)
        .Go("Released", FaceDown, exitTime: 1);

    static Clip Lying(string name, Quaternion side) =>
        new Clip(name, 0.01f).Move(Keys.From(Vector3.Zero), Body).Turn(Keys.From(side), Body);

    // The card starts inside the shoe, whose mouth slopes down towards the table, and is drawn out along that slope.
    static Clip ExitShoe() => new Clip("ExitShoe", 0.25f)
        .Move(Keys.From(new Vector3(0, 0.014f, -0.046f)).To(0.25f, Vector3.Zero, Ease.OutCubic), Body)
        .Turn(Keys.From(Turn.Degrees(38, 0, 180)).To(0.25f, Down, Ease.OutCubic), Body);

    static Clip Flipping(string name, Quaternion from, Quaternion to, float seconds) => new Clip(name, seconds)
        .Move(Keys.From(Vector3.Zero)
            .To(seconds * 0.45f, new Vector3(0, FlipHeight, 0), Ease.OutQuad)
            .To(seconds, Vector3.Zero, Ease.InQuad), Body)
        .Turn(Keys.From(from).To(seconds * 0.45f, Quaternion.Slerp(from, to, 0.5f), Ease.InQuad).To(seconds, to, Ease.OutQuad), Body);

    // The far edge rises, so that only the dealer sees the front; the near edge stays on the cloth.
    static Clip Peeking()
    {
        const float half = CardModel.Height / 2;
        const float degrees = 32;
        var angle = float.DegreesToRadians(degrees);
        var lifted = new Vector3(0, MathF.Sin(angle) * half, (1 - MathF.Cos(angle)) * half);
        return new Clip("Peek", 0.75f)
            .Move(Keys.From(Vector3.Zero).To(0.22f, lifted, Ease.OutCubic).HoldTo(0.5f).To(0.75f, Vector3.Zero, Ease.InOutQuad), Body)
            .Turn(Keys.From(Down).To(0.22f, Turn.Degrees(degrees, 0, 0) * Down, Ease.OutCubic).HoldTo(0.5f).To(0.75f, Down, Ease.InOutQuad), Body);
    }

    static Clip Raising() => new Clip("ShuffleRaise", 0.2f)
        .Move(Keys.From(Vector3.Zero).To(0.2f, new Vector3(0, 0.010f, 0), Ease.OutCubic), Body)
        .Turn(Keys.From(Down).To(0.2f, Turn.Degrees(0, 0, 196), Ease.OutCubic), Body);

    static Clip Releasing() => new Clip("ShuffleRelease", 0.09f)
        .Move(Keys.From(new Vector3(0, 0.010f, 0)).To(0.09f, Vector3.Zero, Ease.InQuad), Body)
        .Turn(Keys.From(Turn.Degrees(0, 0, 196)).To(0.09f, Down, Ease.InQuad), Body);
}
