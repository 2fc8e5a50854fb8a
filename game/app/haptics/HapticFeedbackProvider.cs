using Engine;

namespace Blackjack;

/// <summary>Leads controls, which know nothing of the game's services, to the haptics.</summary>
public sealed class HapticFeedbackProvider
{
    static readonly PerGame<HapticFeedbackProvider> shared = new(() => new());

    /// <summary>The one that the templates are built with, long before the launch gives it a manager.</summary>
    public static HapticFeedbackProvider Shared => shared.Value;

    public HapticFeedbackManager? HapticFeedbackManager { get; set; }

    public void Initialize(HapticFeedbackManager manager) => HapticFeedbackManager = manager;

    public void TriggerButtonHaptic() => HapticFeedbackManager?.Trigger("screen_button_click");
}
