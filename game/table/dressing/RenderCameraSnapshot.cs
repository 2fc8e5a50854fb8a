/*
 * Keeps both cameras disabled from creation on, so that they draw only through the snapshot
 * methods, the second one also after a delay in seconds.
 */
using Engine;

namespace Blackjack;

/// <summary>Two cameras that take one picture at a time, when they are asked.</summary>
public sealed class RenderCameraSnapshot(Camera renderTextureCamera1, Camera renderTextureCamera2) : Component
{
    readonly Camera renderTextureCamera1 = renderTextureCamera1;
    readonly Camera renderTextureCamera2 = renderTextureCamera2;

    public void TakeSnapshot1() => renderTextureCamera1.DrawOnce();

    public async void TakeSnapshot2Delayed(float delay)
    {
        await Game.Clock.Delay(TimeSpan.FromSeconds(delay));
        // The component may have been destroyed during the wait, and then no picture is taken.
        if (this.Exists()) TakeSnapshot2();
    }

    public void TakeSnapshot2() => renderTextureCamera2.DrawOnce();

    protected override void OnCreated() => renderTextureCamera1.Enabled = renderTextureCamera2.Enabled = false;
}
