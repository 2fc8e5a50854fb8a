using Engine;

namespace Blackjack;

/// <summary>Tells the notebook's state machine whether the window is wide.</summary>
public sealed class NotebookOrientationTweaks(Animator animator) : OrientationTweaks
{
    protected override void OrientationChanged() => animator.SetBool(CameraMotions.Landscape, IsLandscape);

    protected override void OnUpdate() => OrientationChanged();
}
