using System.Numerics;
using Engine;
using KestRune;

namespace Blackjack;

/// <summary>The cards are shuffled; then the yellow card is pushed into them and they go back into the shoe.</summary>
public sealed class ShuffleDeckAction(
    Transform yellowCard, Transform shoePosition, DiscardPile discardPile, Shuffler shuffler, IReadOnlyList<SceneObject> shoeCards)
    : BlackjackAction
{
    const float MoveTime = 0.3f;
    const float SlideTime = Shuffler.SlideTime;
    const float CarryTime = MoveTime - SlideTime;

    internal static readonly Quaternion Leaning = Turn.Degrees(50, 0, 0);
    static readonly Vector3 OutOfShoe = Vector3.Transform(Shuffler.SlidOut, Leaning);

    Transform? previousYellowCardParent;
    Transform? previousShufflerParent;
    Quaternion yellowCardTurn;
    Quaternion shufflerTurn;

    public override void Execute()
    {
        SDK.Analytics.LogEvent("Shuffle_Animation_Played");
        discardPile.Clear();

        // A second shuffle would take the current places of the shuffler and the yellow card for their home positions.
        if (shuffler.InUse)
        {
            FinishExecution();
            return;
        }

        shuffler.InUse = true;

        // The shuffler's cards start as the front of those in the shoe, which vanish behind them on the way out.
        foreach (var card in shoeCards)
        {
            card.MoveTo(shoePosition.ToWorld(OutOfShoe), SlideTime, Ease.In);
            card.ScaleTo(0, SlideTime, Ease.In);
        }

        shuffler.Finished += OnShuffled;
        shuffler.PlayShuffleAnimation();
    }

    void OnShuffled()
    {
        shuffler.Finished -= OnShuffled;
        (previousYellowCardParent, yellowCardTurn) = (yellowCard.Parent, yellowCard.LocalRotation);
        yellowCard.SetParent(shuffler.YellowCardPosition);
        yellowCard.TurnLocal(Quaternion.Identity, MoveTime);
        yellowCard.MoveLocal(Vector3.Zero, MoveTime).Then(PutIntoShoe);
    }

    void PutIntoShoe()
    {
        (previousShufflerParent, shufflerTurn) = (shuffler.Transform.Parent, shuffler.Transform.LocalRotation);
        shuffler.Transform.SetParent(shoePosition);

        // Up before over, to pass above the walls.
        var sequence = new Sequence(shuffler)
            .Append(shuffler.MoveLocal(OutOfShoe, CarryTime, Ease.InOutQuad))
            .Join(shuffler.MoveLocalY(OutOfShoe.Y, CarryTime))
            .Join(shuffler.TurnLocal(Leaning, CarryTime, Ease.InOutQuad))
            .Join(shuffler.ScaleTo(1, CarryTime))
            .Append(shuffler.MoveLocal(Vector3.Zero, SlideTime));
        foreach (var card in shoeCards) sequence.Join(card.MoveLocal(Vector3.Zero, SlideTime)).Join(card.ScaleTo(1, SlideTime));
        sequence.Then(PutBack);
    }

    void PutBack()
    {
        shuffler.InUse = false;
        shuffler.Clear();
        Return(shuffler.Transform, previousShufflerParent, shufflerTurn);
        Return(yellowCard, previousYellowCardParent, yellowCardTurn);
        FinishExecution();
    }

    static void Return(Transform thing, Transform? home, Quaternion turn)
    {
        thing.SetParent(home, keepPlace: false);
        thing.LocalPosition = Vector3.Zero;
        thing.LocalRotation = turn;
    }
}
