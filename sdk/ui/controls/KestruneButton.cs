using Engine;

namespace KestRune.UI;

/// <summary>A button that also tells when it can be used, when it is held, and when the finger slides off it and back.</summary>
public class KestruneButton : Button
{
    public Action<bool>? onSetInteractable;

    /// <summary>True when the finger has left the pressed button, false when it came back.</summary>
    public Action<bool>? onFingerMoveOutWhilePressed;

    public Action? onPointerUp;
    public Action? onPointerDown;
    public Action? onClearState;

    bool previouslyEnabled;
    bool pressed;

    public bool FingerMovedOutWhilePressed { get; private set; }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        onPointerDown?.Invoke();
        pressed = true;
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        onPointerUp?.Invoke();
        pressed = false;
        FingerMovedOutWhilePressed = false;
    }

    protected override bool IsLeftToClips(SelectionState state) => Get<ButtonAnimation>() != null;

    protected override void InstantClearState()
    {
        base.InstantClearState();
        onClearState?.Invoke();
    }

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        if (state == SelectionState.Disabled || !previouslyEnabled)
        {
            previouslyEnabled = state != SelectionState.Disabled;
            onSetInteractable?.Invoke(previouslyEnabled);
        }

        if (!pressed) return;
        if (state == SelectionState.Highlighted && !FingerMovedOutWhilePressed) FingerMoved(away: true);
        else if (state == SelectionState.Pressed) FingerMoved(away: false);
    }

    void FingerMoved(bool away)
    {
        onFingerMoveOutWhilePressed?.Invoke(away);
        FingerMovedOutWhilePressed = away;
    }
}
