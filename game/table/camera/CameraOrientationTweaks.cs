using Engine;

namespace Blackjack;

/// <summary>Tells the camera's state machine whether the window is wide.</summary>
public sealed class CameraOrientationTweaks(Animator animator) : OrientationTweaks
{
    readonly Animator animator = animator;

    public void UpdateOrientation() => animator.SetBool(CameraMotions.Landscape, IsLandscape);

    protected override void OrientationChanged() => UpdateOrientation();
}
