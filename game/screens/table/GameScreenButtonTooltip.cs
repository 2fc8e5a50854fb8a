/*
 * Shows a bubble that slides and fades in beside a button, stays a while and goes back. Initialize
 * has to come first: it stores the resting place, hides the bubble and listens to the button.
 */
using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>Slides a few words out of a button when it is pressed.</summary>
public sealed class GameScreenButtonTooltip(Button button, ControlSkin bubble) : Component
{
    const float AnimationDuration = 0.25f;
    const float WaitBeforeClosing = 2;

    readonly Button button = button;
    readonly ControlSkin bubble = bubble;
    Vector2 endPos;
    Sequence? tooltipSequence;

    /// <summary>Where the bubble hides, seen from its place.</summary>
    public Vector2 HidesAt { get; set; } = new(0, 30);

    FlatTransform Place => bubble.Object.Place();

    public void Initialize(string message)
    {
        // Read once, so the bubble must already stand at its final place.
        endPos = Place.AnchoredPosition;
        bubble.Alpha = 0;
        bubble.Object.Active = false;
        SetMessage(message);
        // Each call to Initialize adds another handler; use SetMessage to change the words.
        button.Clicked += ShowTooltip;
    }

    public void SetMessage(string message) => bubble.Text = message;

    public void ShowTooltip()
    {
        // Presses during the run are ignored: 0.25 + 2 + 0.25 = 2.5 seconds.
        if (tooltipSequence is { IsPlaying: true }) return;
        bubble.Object.Active = true;
        // With endPos (10, 20) and the default offset the bubble starts at (10, 50).
        Place.AnchoredPosition = endPos + HidesAt;
        tooltipSequence = new Sequence(this)
            .Append(Place.MoveAnchored(endPos, AnimationDuration)).Join(bubble.Fade(1, AnimationDuration))
            .Wait(WaitBeforeClosing)
            .Append(Place.MoveAnchored(endPos + HidesAt, AnimationDuration)).Join(bubble.Fade(0, AnimationDuration))
            .Call(() => bubble.Object.Active = false);
    }
}
