using Engine;

namespace Blackjack;

/// <summary>Lets each change of the toggle beside it be felt.</summary>
public sealed class HapticFeedbackEngineToggleAdapter(HapticFeedbackProvider hapticFeedbackProvider) : Component
{
    readonly HapticFeedbackProvider hapticFeedbackProvider = hapticFeedbackProvider;

    protected override void OnEnabled() => Get<Toggle>()!.Changed += OnChanged;

    protected override void OnDisabled() => Get<Toggle>()!.Changed -= OnChanged;

    void OnChanged(bool isOn) => hapticFeedbackProvider.TriggerButtonHaptic();
}
