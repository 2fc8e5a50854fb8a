using Engine;

namespace Platform;

static class SettingsPageTemplate
{
    const int AboveTheGame = int.MaxValue;

    public static SceneObject Build(Style style, bool notifications) =>
        Flat.New("SystemSettings", new Canvas { Order = AboveTheGame }, new CanvasScaler(), new TouchReceiver(), new SettingsPage()).With(
            Flat.New("Glass", new GlassPane()).Filling(),
            Flat.New("Backdrop", new Picture(style.Backdrop)).Filling(),
            style.Sheet(style.PopupWidth, "Text/SystemSettings_Title", style.Rows(
                style.SwitchRow("Notifications", "info", "Text/SystemSettings_Notifications", notifications))));
}
