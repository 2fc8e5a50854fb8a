using Engine;

namespace Blackjack;

/// <summary>Lets each click of the button beside it be felt.</summary>
public sealed class HapticFeedbackEngineButtonAdapter(HapticFeedbackProvider hapticFeedbackProvider) : Component
{
    readonly HapticFeedbackProvider hapticFeedbackProvider = hapticFeedbackProvider;
    Button button = null!;

    protected override void OnCreated() => button = Get<Button>()!;

    protected override void OnEnabled() => button.Clicked += hapticFeedbackProvider.TriggerButtonHaptic;

    protected override void OnDisabled() => button.Clicked -= hapticFeedbackProvider.TriggerButtonHaptic;
}
