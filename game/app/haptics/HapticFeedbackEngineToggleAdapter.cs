using Engine;

namespace Blackjack;

/// <summary>Lets each change of the toggle beside it be felt.</summary>
public sealed class HapticFeedbackEngineToggleAdapter(HapticFeedbackProvider hapticFeedbackProvider) : Component
{
    readonly HapticFeedbackProvider hapticFeedbackProvider = hapticFeedbackProvider;
    Toggle toggle = null!;

    protected override void OnCreated() => toggle = Get<Toggle>()!;

    protected override void OnEnabled() => toggle.Changed += OnChanged;

    protected override void OnDisabled() => toggle.Changed -= OnChanged;

    void OnChanged(bool isOn) => hapticFeedbackProvider.TriggerButtonHaptic();
}
