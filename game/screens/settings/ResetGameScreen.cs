using System.Globalization;
using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>Says what starting over means, or how long it is until the player may do so again.</summary>
public sealed class ResetGameScreen : UIScreen<ResetGameIntent>
{
    readonly float updateTime = 0.25f;

    public required IShowsText message;
    public required Button resetButton;

    TimeSpan cooldown;

    public void OnClickReset()
    {
        BlackjackApplication.Instance.ResetGame(resetBalance: true);

        // Each closes whatever is on top: first this screen goes, then the settings.
        if (Intent.SettingsScreen.Exists()) Intent.SettingsScreen.Close();
        Close();
    }

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        cooldown = TimeSpan.FromSeconds(Intent.CooldownInSeconds);
        StartRoutine(Countdown());
    }

    IEnumerator<Wait?> Countdown()
    {
        resetButton.Interactable = false;
        for (; cooldown > TimeSpan.Zero; cooldown -= TimeSpan.FromSeconds(updateTime))
        {
            var left = cooldown.ToString(cooldown.Days > 0 ? @"dd\:hh\:mm\:ss" : @"hh\:mm\:ss", CultureInfo.InvariantCulture);
            message.Text = Localization.Text.SettingsResetNotAllowedPopupMessage.With(left);
            yield return Wait.Seconds(updateTime);
        }

        message.Text = Localization.Text.SettingsResetPopupMessage.With(BlackjackConfig.PlayerInitialBalance);
        resetButton.Interactable = true;
    }
}
