/*
 * Builds the notification sheet as a complete canvas at the highest order, with the SettingsPage
 * component on it; the caller passes the switch's first state.
 */
using Engine;

namespace Platform;

static class SettingsPageTemplate
{
    const int AboveTheGame = int.MaxValue;

    public static SceneObject Build(Style style, bool notifications) =>
        Flat.New("SystemSettings", new Canvas { Order = AboveTheGame }, new CanvasScaler(), new TouchReceiver(), new SettingsPage()).With(
            style.Sheet(style.PopupWidth, "Text/SystemSettings_Title", style.Rows(
                style.SwitchRow("Notifications", "info", "Text/SystemSettings_Notifications", notifications))));
}
