/*
 * Plays the on or off clip when the toggle changes, and the enabled or disabled clip when its
 * usability does.
 */
using Engine;

namespace KestRune.UI;

/// <inheritdoc/>
public sealed class ToggleAnimation : BaseControlAnimation
{
    const float Pause = 0.1f;

    KestruneToggle toggle = null!;

    Clip StateClip => toggle.IsOn ? activeStateAnimation : normalStateAnimation;

    protected override void OnCreated()
    {
        base.OnCreated();
        toggle = Get<KestruneToggle>() ?? throw new InvalidOperationException($"\"{Name}\" needs a KestruneToggle beside its ToggleAnimation.");

        // A copy of a living toggle is subscribed already.
        toggle.Changed -= OnValueChanged;
        toggle.Changed += OnValueChanged;
        toggle.onSetInteractable -= OnSetInteractable;
        toggle.onSetInteractable += OnSetInteractable;
    }

    protected override void SetupInitialState()
    {
        // State first, usability second, so that the latter is posed over the former.
        SampleAnimation(StateClip, 1);
        SampleInteractable(toggle);
    }

    void OnValueChanged(bool isOn) => PlayClip(StateClip);

    /// <summary>
    /// Waits for the whole state clip and 0.1 seconds more, so that a switch made at the same
    /// moment finishes first.
    /// </summary>
    void OnSetInteractable(bool value) => ShowInteractableAfter(StateClip.Length + Pause, toggle);
}
