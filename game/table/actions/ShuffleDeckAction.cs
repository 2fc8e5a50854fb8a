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
    const float SlideTime = 0.12f;

    // Along the slope on which the cards lean.
    static readonly Vector3 OutOfShoe = new(0, 0.054f, -0.045f);
    internal static readonly Quaternion Leaning = Turn.Degrees(50, 0, 0);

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
        foreach (var card in shoeCards) card.Active = false;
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
            .Append(shuffler.MoveLocal(Vector3.Zero, MoveTime - SlideTime, Ease.InOutQuad))
            .Join(shuffler.MoveLocalY(0, MoveTime - SlideTime))
            .Join(shuffler.TurnLocal(Leaning, MoveTime - SlideTime, Ease.InOutQuad))
            .Call(PutBack)
            .Wait(SlideTime);
        foreach (var card in shoeCards) sequence.Join(card.MoveLocal(Vector3.Zero, SlideTime).From(OutOfShoe));
        sequence.Then(FinishExecution);
    }

    void PutBack()
    {
        shuffler.InUse = false;
        shuffler.Clear();
        Return(shuffler.Transform, previousShufflerParent, shufflerTurn);
        Return(yellowCard, previousYellowCardParent, yellowCardTurn);
        foreach (var card in shoeCards) card.Active = true;
    }

    static void Return(Transform thing, Transform? home, Quaternion turn)
    {
        thing.SetParent(home, keepPlace: false);
        thing.LocalPosition = Vector3.Zero;
        thing.LocalRotation = turn;
    }
}
