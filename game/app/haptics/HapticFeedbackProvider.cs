using Engine;

namespace Blackjack;

/// <summary>Gives controls access to the haptics without their knowing the game's services.</summary>
public sealed class HapticFeedbackProvider
{
    static readonly PerGame<HapticFeedbackProvider> shared = new(() => new());

    /// <summary>The instance that templates are built with. It gets its manager later, during the launch.</summary>
    public static HapticFeedbackProvider Shared => shared.Value;

    public HapticFeedbackManager? HapticFeedbackManager { get; set; }

    public void Initialize(HapticFeedbackManager manager) => HapticFeedbackManager = manager;

    public void TriggerButtonHaptic() => HapticFeedbackManager?.Trigger("screen_button_click");
}
