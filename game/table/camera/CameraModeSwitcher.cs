/*
 * Drives one animator that runs either the main game's or the daily challenge's state machine. The
 * Enable methods choose the machine; bet and game triggers have transitions only in the first,
 * notebook and challenge triggers only in the second.
 */
using Engine;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Sends the table's camera from view to view.</summary>
public sealed class CameraModeSwitcher(Animator animator, CameraOrientationTweaks orientation) : SceneSingleton<CameraModeSwitcher>
{
    readonly Animator animator = animator;
    readonly CameraOrientationTweaks orientation = orientation;

    public void SwitchToBetMode() => Switch(CameraMotions.GoToBetMode, insteadOf: CameraMotions.GoToGameMode);

    public void SwitchToGameMode() => Switch(CameraMotions.GoToGameMode, insteadOf: CameraMotions.GoToBetMode);

    public void SwitchToNotebookMode() => Switch(CameraMotions.GoToNotebookMode, insteadOf: CameraMotions.GoToChallengeMode);

    public void SwitchToChallengeMode() => Switch(CameraMotions.GoToChallengeMode, insteadOf: CameraMotions.GoToNotebookMode);

    public void EnableMainGameController()
    {
        animator.Machine = CameraMotions.MainGame;
        // Tells the new machine the window's shape now, without waiting for the window to turn.
        orientation.UpdateOrientation();
    }

    public void EnableDailyChallengeController(bool skipIntro)
    {
        animator.Machine = CameraMotions.DailyChallenge;
        animator.SetBool(CameraMotions.CanSkipIntro, skipIntro);
        orientation.UpdateOrientation();
    }

    // A switch that the camera has not begun yet gives way to the next one.
    void Switch(string trigger, string insteadOf)
    {
        // If bet mode follows game mode at once, a leftover GoToGameMode could later carry the
        // camera off again.
        animator.ResetTrigger(insteadOf);
        animator.SetTrigger(trigger);
    }
}
