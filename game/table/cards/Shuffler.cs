using System.Numerics;
using Engine;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>Riffles two halves of random cards into one stack, while the rules fill the real shoe.</summary>
public sealed class Shuffler : Component
{
    /// <summary>For sliding out of the shoe, and into it.</summary>
    internal const float SlideTime = 0.12f;

    const float GetReadyTime = 0.25f;
    const float CarryTime = GetReadyTime - SlideTime;
    const float MeetTime = 0.5f;
    const float BetweenCards = 0.035f;
    const float CloseTime = 0.5f;
    const float BetweenClosingSounds = 0.4f;
    const string Haptic = "deck_reshuffle";

    /// <summary>How far the cards slide, up the slope on which they lean, to be above the walls of the shoe.</summary>
    internal static readonly Vector3 SlidOut = new(0, 0, -0.105f);

    readonly Half left;
    readonly Half right;
    readonly List<CardView> cardPool = [];

    public Shuffler(Half left, Half right, Transform yellowCardPosition)
    {
        this.left = left;
        this.right = right;
        YellowCardPosition = yellowCardPosition;
    }

    /// <summary>The halves have closed into one stack.</summary>
    public event Action? Finished;

    /// <summary>From the start of a shuffle until the cards are back in the shoe.</summary>
    public bool InUse { get; set; }

    public int CardsPerStack { get; set; } = 10;

    /// <summary>From one card of a half to the next.</summary>
    public float VerticalSpacing { get; set; } = 0.005f;

    /// <summary>Where the yellow card goes into the shuffled stack.</summary>
    public Transform YellowCardPosition { get; }

    public void PlayShuffleAnimation() => StartRoutine(Shuffle());

    /// <summary>Puts the cards away until the next time.</summary>
    public void Clear()
    {
        foreach (var card in left.Cards.Concat(right.Cards))
        {
            card.Get<Animator>()!.ResetToStart();
            card.Object.Active = false;
        }

        left.Cards = right.Cards = [];
    }

    IEnumerator<Wait?> Shuffle()
    {
        // The right half lies half a card higher, so that the cards fall between those of the left one.
        var leftMeets = left.ShufflePivot.Position;
        var rightMeets = right.ShufflePivot.Position with { Y = leftMeets.Y + (VerticalSpacing * 0.5f) };
        right.ShufflePivot.Position = rightMeets;
        Clear();
        CreateStack(left);
        CreateStack(right);
        yield return Wait.Seconds(GetReadyTime);

        left.Container.MoveTo(leftMeets, MeetTime, Ease.OutQuart);
        right.Container.MoveTo(rightMeets, MeetTime, Ease.OutQuart);
        Sound(SoundContainer.Instance.ShuffleStart);
        for (var i = 0; i < CardsPerStack; i++)
        {
            left.Cards[i].Get<Animator>()!.SetTrigger(CardMotions.ShuffleRaise);
            right.Cards[i].Get<Animator>()!.SetTrigger(CardMotions.ShuffleRaise);
        }

        yield return Wait.Seconds(GetReadyTime);
        for (var i = 0; i < CardsPerStack; i++)
        {
            foreach (var half in new[] { left, right })
            {
                half.Cards[i].Get<Animator>()!.SetTrigger(CardMotions.ShuffleRelease);
                Sound(SoundContainer.Instance.ShuffleSingleCard);
                yield return Wait.Seconds(BetweenCards);
            }
        }

        YellowCardPosition.LocalPosition = right.ShufflePivot.LocalPosition + left.ShufflePivot.LocalPosition;
        var middle = YellowCardPosition.LocalPosition.X;
        left.Container.MoveLocalX(middle, CloseTime, Ease.InOutQuart);
        right.Container.MoveLocalX(middle, CloseTime, Ease.InOutQuart).Then(() => Finished?.Invoke());
        Sound(SoundContainer.Instance.ShuffleStop);
        yield return Wait.Seconds(BetweenClosingSounds);
        Sound(SoundContainer.Instance.Discard);
        yield return Wait.Seconds(BetweenClosingSounds);
        Sound(SoundContainer.Instance.Discard);
    }

    static void Sound(SoundEffectPlayer player)
    {
        player.Play();
        GameHost.Current.TriggerHaptic(Haptic);
    }

    void CreateStack(Half half)
    {
        half.Container.Position = half.From.Position;
        half.Container.Rotation = half.From.Rotation * half.StartPivot.LocalRotation;
        half.Container.LocalScale = half.From.WorldScale;

        // Out before over, and over before down, to pass above the walls.
        new Sequence(half.Container)
            .Append(half.Container.MoveTo(half.From.ToWorld(SlidOut), SlideTime, Ease.In))
            .Append(half.Container.MoveTo(half.StartPivot.Position, CarryTime))
            .Join(half.Container.MoveLocalY(half.StartPivot.LocalPosition.Y, CarryTime, Ease.InQuad))
            .Join(half.Container.TurnTo(half.StartPivot.Rotation, CarryTime))
            .Join(half.Container.ScaleTo(1, CarryTime));
        half.Cards = new CardView[CardsPerStack];
        for (var i = 0; i < CardsPerStack; i++)
        {
            var card = half.Cards[i] = GetCard();
            card.Transform.SetParent(half.Container, keepPlace: false);
            card.Transform.LocalPosition = new(0, VerticalSpacing * i, 0);
            card.Transform.LocalRotation = Quaternion.Identity;
            card.Transform.LocalScale = Vector3.One;
            card.Initialize(new Card(), playExitShoe: true);
            card.SetSelected(i > 0);
            card.Object.Active = true;
            card.Get<Animator>()!.Play(CardMotions.FaceDown);
        }
    }

    CardView GetCard()
    {
        if (cardPool.Find(card => !card.Object.Active) is { } resting) return resting;
        var made = SkinController.Instance.CardTemplate.Copy(Transform).Get<CardView>()!;
        cardPool.Add(made);
        return made;
    }

    /// <summary>One half of the cards: where it comes from, what holds it, where it starts and where it meets the other.</summary>
    public sealed class Half(Transform from, Transform container, Transform startPivot, Transform shufflePivot)
    {
        public Transform From { get; } = from;

        public Transform Container { get; } = container;

        public Transform StartPivot { get; } = startPivot;

        public Transform ShufflePivot { get; } = shufflePivot;

        internal CardView[] Cards { get; set; } = [];
    }
}
