using Engine;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>
/// A hand that goes on tapping presses whatever appears under it. Where that could cost money, chips or an attempt, the screens take no
/// input until the tapping has paused.
/// </summary>
public sealed class TappingHand : SceneSingleton<TappingHand>
{
    const string Key = "tapping";

    const float Pause = 0.5f;

    float rested = Pause;
    bool awaited;

    /// <summary>A hand that begins to tap where nothing is awaits what comes there, and means it.</summary>
    bool Taps => (Game.Input.PointerDown || Game.Input.PointerReleased) && (rested < Pause || Game.Canvases.Selected != null);

    /// <summary>Does nothing when the hand is at rest.</summary>
    public void LetPause()
    {
        if (!Taps && rested >= Pause) return;
        awaited = true;
        BlackjackApplication.Navigation.DisableInput(Key);
    }

    protected override void OnUpdate()
    {
        // Taps can go unseen in a long frame, such as the one that opens a screen. In the game's own time it counts as a short one.
        rested = Taps ? 0 : rested + Game.Clock.FrameSeconds;
        if (!awaited || rested < Pause) return;
        awaited = false;
        BlackjackApplication.Navigation.EnableInput(Key);
    }
}
