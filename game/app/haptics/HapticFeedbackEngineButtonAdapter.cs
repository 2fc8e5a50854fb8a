/*
 * Ties the button's clicks to the provider's haptic for as long as the component is enabled.
 * OnCreated has to find the button first, because subscribing and unsubscribing both use it.
 */
using Engine;

namespace Blackjack;

/// <summary>Vibrates on each click of the button on its object.</summary>
public sealed class HapticFeedbackEngineButtonAdapter(HapticFeedbackProvider hapticFeedbackProvider) : Component
{
    readonly HapticFeedbackProvider hapticFeedbackProvider = hapticFeedbackProvider;
    Button button = null!;

    protected override void OnCreated() => button = Get<Button>()!;

    protected override void OnEnabled() => button.Clicked += hapticFeedbackProvider.TriggerButtonHaptic;

    protected override void OnDisabled() => button.Clicked -= hapticFeedbackProvider.TriggerButtonHaptic;
}
