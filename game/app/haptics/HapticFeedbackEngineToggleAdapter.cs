/*
 * Ties the toggle's changes to the button haptic while the component is enabled. OnChanged drops
 * the new state, so on and off feel alike, and gives unsubscribing the same method to remove.
 */
using Engine;

namespace Blackjack;

/// <summary>Vibrates on each change of the toggle on its object.</summary>
public sealed class HapticFeedbackEngineToggleAdapter(HapticFeedbackProvider hapticFeedbackProvider) : Component
{
    readonly HapticFeedbackProvider hapticFeedbackProvider = hapticFeedbackProvider;
    Toggle toggle = null!;

    protected override void OnCreated() => toggle = Get<Toggle>()!;

    protected override void OnEnabled() => toggle.Changed += OnChanged;

    protected override void OnDisabled() => toggle.Changed -= OnChanged;

    void OnChanged(bool isOn) => hapticFeedbackProvider.TriggerButtonHaptic();
}
