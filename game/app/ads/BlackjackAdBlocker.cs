using Engine;
using Kestrune.Ads;

namespace Blackjack;

/// <summary>
/// Blocks touches, and silences the music and the ambience, while an ad is up. A tap lifts it, so that an ad which never appears cannot
/// lock the player out.
/// </summary>
public sealed class BlackjackAdBlocker(SceneObject button) : AdBlocker(button)
{
    public override void EnableAdBlocker()
    {
        base.EnableAdBlocker();
        Switch(music: false, ambience: false);
    }

    public override void DisableAdBlocker()
    {
        base.DisableAdBlocker();

        // Before the settings are loaded there is nothing to go back to; loading them sets both.
        if (BlackjackApplication.GameSettings is { } settings) Switch(settings.MusicEnabled, settings.AmbientNoiseEnabled);
    }

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        DisableAdBlocker();
    }

    static void Switch(bool music, bool ambience)
    {
        GameHost.Current.SwitchMusic(music);
        GameHost.Current.SwitchAmbience(ambience);
    }
}
