using Engine;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Sends the table's camera from view to view.</summary>
public sealed class CameraModeSwitcher(Animator animator, CameraOrientationTweaks orientation) : SceneSingleton<CameraModeSwitcher>
{
    readonly Animator animator = animator;
    readonly CameraOrientationTweaks orientation = orientation;

    public void SwitchToBetMode() => Switch(CameraMotions.GoToBetMode);

    public void SwitchToGameMode() => Switch(CameraMotions.GoToGameMode);

    public void EnableMainGameController()
    {
        animator.Machine = CameraMotions.MainGame;
        orientation.UpdateOrientation();
    }

    // A switch that the camera has not begun yet gives way to the next one.
    void Switch(string trigger)
    {
        animator.ResetTrigger(CameraMotions.GoToBetMode);
        animator.ResetTrigger(CameraMotions.GoToGameMode);
        animator.SetTrigger(trigger);
    }
}
