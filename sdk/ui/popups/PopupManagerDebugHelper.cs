/*
 * Passes each value on to the current PopupManager, which saves changed app start counts but keeps
 * the game start count in memory only.
 */
namespace Kestrune.Popups;

/// <summary>Lets a developer screen pretend other counts.</summary>
public static class PopupManagerDebugHelper
{
    public static void SetAppStartCount(int newValue) => PopupManager.Instance.DebugSetAppStart(newValue);

    public static void SetIdfaAppStartCount(int newValue) => PopupManager.Instance.DebugSetIdfaAppStart(newValue);

    public static void SetGameStartCount(int newValue) => PopupManager.Instance.DebugChangeGameStartCounter(newValue);
}
