/*
 * Reports through a callback when the toggle becomes usable or unusable, judged from its state
 * transitions.
 */
using Engine;

namespace KestRune.UI;

/// <summary>A toggle that also tells when it can be used.</summary>
public class KestruneToggle : Toggle
{
    public Action<bool>? onSetInteractable;

    bool previouslyEnabled;

    protected override bool IsLeftToClips(SelectionState state) => state == SelectionState.Disabled && Get<ToggleAnimation>() != null;

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        // Only a move between two usable states is silent; the first transition and each one into
        // Disabled are reported.
        if (state != SelectionState.Disabled && previouslyEnabled) return;
        previouslyEnabled = state != SelectionState.Disabled;
        onSetInteractable?.Invoke(previouslyEnabled);
    }
}
