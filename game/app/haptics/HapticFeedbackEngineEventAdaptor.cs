using Engine;

namespace Blackjack;

/// <summary>Methods that animations call by name to make the device vibrate.</summary>
public sealed class HapticFeedbackEngineEventAdaptor(HapticFeedbackProvider hapticFeedbackProvider) : Component
{
    readonly HapticFeedbackProvider hapticFeedbackProvider = hapticFeedbackProvider;

    public void PlayHapticDcWinTick() => hapticFeedbackProvider.HapticFeedbackManager?.Trigger("dc_win_tick");

    public void PlayHapticLevelUp() => hapticFeedbackProvider.HapticFeedbackManager?.Trigger("level_up_animation");
}
