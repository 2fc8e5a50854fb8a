/*
 * Plays the press, release and usability clips in answer to the events of the button on the same
 * object. Pressing plays the active clip, and sliding off or letting go plays the normal one.
 */
namespace KestRune.UI;

/// <inheritdoc/>
public sealed class ButtonAnimation : BaseControlAnimation
{
    KestruneButton button = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        button = Get<KestruneButton>() ?? throw new InvalidOperationException($"\"{Name}\" needs a KestruneButton beside its ButtonAnimation.");
        button.onSetInteractable += _ => ShowInteractableAfter(activeStateAnimation.Length, button);
        button.onFingerMoveOutWhilePressed += OnFingerMoveOutWhilePressed;
        button.onPointerDown += OnButtonDown;
        button.onPointerUp += OnButtonUp;
        button.onClearState += SetupInitialState;
    }

    protected override void SetupInitialState()
    {
        // The resting look is posed first, so that the enabled or disabled look lies on top.
        SampleAnimation(normalStateAnimation, 1);
        SampleInteractable(button);
    }

    void OnButtonDown()
    {
        if (button.IsInteractable()) PlayClip(activeStateAnimation);
    }

    void OnButtonUp()
    {
        // Sliding off has already played the normal clip. The button raises onPointerUp before it
        // resets this flag.
        if (button.IsInteractable() && !button.FingerMovedOutWhilePressed) PlayClip(normalStateAnimation);
    }

    void OnFingerMoveOutWhilePressed(bool fingerMoveOut)
    {
        if (button.Interactable) PlayClip(fingerMoveOut ? normalStateAnimation : activeStateAnimation);
    }
}
