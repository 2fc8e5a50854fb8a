using Engine;

namespace Blackjack;

/// <summary>Lets each click of the button beside it be felt.</summary>
public sealed class HapticFeedbackEngineButtonAdapter(HapticFeedbackProvider hapticFeedbackProvider) : Component
{
    readonly HapticFeedbackProvider hapticFeedbackProvider = hapticFeedbackProvider;

    protected override void OnEnabled() => Get<Button>()!.Clicked += hapticFeedbackProvider.TriggerButtonHaptic;

    protected override void OnDisabled() => Get<Button>()!.Clicked -= hapticFeedbackProvider.TriggerButtonHaptic;
}
