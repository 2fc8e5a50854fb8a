namespace Blackjack;

/// <summary>Leads controls, which know nothing of the game's services, to the haptics.</summary>
public sealed class HapticFeedbackProvider
{
    public HapticFeedbackManager? HapticFeedbackManager { get; set; }

    public void Initialize(HapticFeedbackManager manager) => HapticFeedbackManager = manager;

    public void TriggerButtonHaptic() => HapticFeedbackManager?.Trigger("screen_button_click");
}
