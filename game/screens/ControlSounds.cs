using Engine;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>Gives the buttons and switches of a screen their sounds and vibrations.</summary>
static class ControlSounds
{
    public static SceneObject WithSounds(this SceneObject screen)
    {
        var press = screen.Add(GameSounds.Player("button"));
        foreach (var button in screen.GetBelow<Button>())
        {
            button.Clicked += press.Play;
            button.Object.Add(new HapticFeedbackEngineButtonAdapter(HapticFeedbackProvider.Shared));
        }

        var toggles = screen.GetBelow<Toggle>();
        if (toggles.Count == 0) return screen;
        var (on, off) = (screen.Add(GameSounds.Player("switch-on")), screen.Add(GameSounds.Player("switch-off")));
        foreach (var toggle in toggles)
        {
            toggle.Object.Add(new SwitchSound(toggle, on, off));

            // A toggle that only marks a button needs no vibration of its own.
            if (toggle.Object.GetAbove<Button>() == null) toggle.Object.Add(new HapticFeedbackEngineToggleAdapter(HapticFeedbackProvider.Shared));
        }

        return screen;
    }

    /// <summary>Sounds when the player moves the switch, not when the game does.</summary>
    sealed class SwitchSound(Toggle toggle, SoundEffectPlayer on, SoundEffectPlayer off) : Component, IPointerClick
    {
        readonly Toggle toggle = toggle;
        readonly SoundEffectPlayer on = on;
        readonly SoundEffectPlayer off = off;

        public void OnPointerClick(PointerEvent pointer)
        {
            if (toggle.IsInteractable()) (toggle.IsOn ? on : off).Play();
        }
    }
}
