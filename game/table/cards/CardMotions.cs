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

    /// <summary>The child that the motions move. The card's own transform is moved by whatever deals it.</summary>
    public const string Body = "Body";

    /// <summary>The child that lies below it.</summary>
    public const string Shadow = "Shadow";

    public const float ExitShoeTime = 0.25f;
    public const float FlipUpTime = 0.25f;
    public const float FlipDownTime = 0.15f;
    public const float PeekTime = 0.75f;

    const float HalfWidth = CardModel.Width / 2;
    const float PeekLean = 32;
    const float ShuffleLean = 17.5f;

    static readonly Quaternion Down = Turn.Degrees(0, 0, 180);
    static readonly Quaternion Up = Quaternion.Identity;

    // For the shuffle, with the near edge up; a lean beyond this makes room for the other half.
    static readonly Vector3 Raised = Leaning(-ShuffleLean);
    static readonly Quaternion RaisedTurn = Turn.Degrees(-ShuffleLean, 0, 0) * Down;

    public static readonly StateMachine Machine = new StateMachine("Card")
        .State("New", Lying("New", Down))
        .State("ExitShoe", ExitShoe())
        .State("Land", Landing())
        .State(FaceDown, Lying("FaceDown", Down))
        .State("FlipUp", Flipping("FlipUp", Down, Up, FlipUpTime))
        .State("FaceUp", Lying("FaceUp", Up))
        .State("FlipDown", Flipping("FlipDown", Up, Down, FlipDownTime))
        .State("Peek", Peeking())
        .State("Raised", Raising())
        .State("Released", Releasing())
        .Go("New", "ExitShoe", when: PlayExitShoe)
        .Go("New", FaceDown, unless: PlayExitShoe)
        .Go("ExitShoe", "Land", exitTime: 1)
        .Go("Land", FaceDown, exitTime: 1)
        .Go(FaceDown, "FlipUp", on: Flip)
        .Go(FaceDown, "Peek", on: Peek)
        .Go(FaceDown, "Raised", on: ShuffleRaise)
        .Go("FlipUp", "FaceUp", exitTime: 1)
        .Go("FaceUp", "FlipDown", on: Flip)
        .Go("FlipDown", FaceDown, exitTime: 1)
        .Go("Peek", FaceDown, exitTime: 1)
        .Go("Raised", "Released", on: ShuffleRelease)
        .Go("Released", FaceDown, exitTime: 1);

    static Clip Lying(string name, Quaternion side) => new Clip(name, 0.01f)
        .Move(Keys.From(Vector3.Zero), Body).Turn(Keys.From(side), Body)
        .Move(Keys.From(Vector3.Zero), Shadow).Scale(Keys.From(Vector3.One), Shadow);

    // It starts below the shoe, whose mouth is a slit at its foot. The next card leans there already, and looks the same.
    static Clip ExitShoe()
    {
        var inside = new Vector3(0.070f, 0, 0);
        return new Clip("ExitShoe", ExitShoeTime)
            .Move(Keys.From(inside).To(ExitShoeTime, Vector3.Zero, Ease.InQuad), Body)
            .Turn(Keys.From(Down), Body)
            .Move(Keys.From(inside).To(ExitShoeTime, Vector3.Zero, Ease.InQuad), Shadow);
    }

    // It floats over the cloth on its way, one edge a little higher, and settles as it slows down.
    static Clip Landing() => new Clip("Land", 0.28f)
        .Move(Keys.From(Vector3.Zero).To(0.07f, new Vector3(0, 0.006f, 0), Ease.OutQuad).To(0.28f, Vector3.Zero, Ease.InOutQuad), Body)
        .Turn(Keys.From(Down).To(0.07f, Turn.Degrees(-5, 0, 176), Ease.OutQuad).To(0.28f, Down, Ease.InOutQuad), Body);

    // Half-way over it stands on its edge, so it has to rise by half its width, and its shadow is thin.
    static Clip Flipping(string name, Quaternion from, Quaternion to, float seconds)
    {
        var half = seconds * 0.45f;
        var upright = new Vector3(0, HalfWidth + 0.004f, 0);
        return new Clip(name, seconds)
            .Move(Keys.From(Vector3.Zero).To(half, upright, Ease.OutQuad).To(seconds, Vector3.Zero, Ease.InQuad), Body)
            .Turn(Keys.From(from).To(half, Quaternion.Slerp(from, to, 0.5f), Ease.InQuad).To(seconds, to, Ease.OutQuad), Body)
            .Scale(Keys.From(Vector3.One).To(half, new(0.25f, 1, 1), Ease.InQuad).To(seconds, Vector3.One, Ease.OutQuad), Shadow);
    }

    // The far edge rises, so that only the dealer sees the front.
    static Clip Peeking() => new Clip("Peek", PeekTime)
        .Move(Keys.From(Vector3.Zero).To(0.22f, Leaning(PeekLean), Ease.OutCubic).HoldTo(0.5f).To(PeekTime, Vector3.Zero, Ease.InOutQuad), Body)
        .Turn(Keys.From(Down).To(0.22f, Turn.Degrees(PeekLean, 0, 0) * Down, Ease.OutCubic).HoldTo(0.5f).To(PeekTime, Down, Ease.InOutQuad), Body);

    // Thumbs lift the edges where the halves meet, and let go of one card after the other.
    static Clip Raising() => new Clip("ShuffleRaise", 0.2f)
        .Move(Keys.From(Vector3.Zero).To(0.2f, Raised, Ease.OutCubic), Body)
        .Turn(Keys.From(Down).To(0.2f, RaisedTurn, Ease.OutCubic), Body);

    static Clip Releasing() => new Clip("ShuffleRelease", 0.09f)
        .Move(Keys.From(Raised).To(0.09f, Vector3.Zero, Ease.InQuad), Body)
        .Turn(Keys.From(RaisedTurn).To(0.09f, Down, Ease.InQuad), Body);

    /// <summary>Where the middle of a card is while it leans on its near edge, or on its far one if the angle is negative.</summary>
    static Vector3 Leaning(float degrees)
    {
        const float half = CardModel.Height / 2;
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new(0, MathF.Abs(sine) * half, MathF.Sign(degrees) * (1 - cosine) * half);
    }
}
