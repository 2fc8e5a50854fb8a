using Engine;

namespace Kestrune.Ads;

/// <summary>A screen of the ads above the whole game. The game gets neither touches nor keys while it is up.</summary>
public abstract class CoveringScreen : Component
{
    /// <summary>Above the ads' debug screen, from which an ad may be shown.</summary>
    internal const int AdOrder = 32_000;

    /// <summary>Makes this the screen of a new canvas; the parts stand on it in the units of a wide window.</summary>
    internal SceneObject Cover(string name, int order, params ReadOnlySpan<SceneObject> parts) =>
        Flat.New(name, new Canvas { Order = order }, new CanvasScaler(), new TouchReceiver(), this).With(parts);

    /// <summary>The player pressed the back key.</summary>
    protected abstract void Back();

    protected override void OnCreated() => Game.Input.HoldKeys(this);

    protected override void OnUpdate()
    {
        if (Game.Input.WasPressed("Escape", by: this)) Back();
    }

    protected override void OnDestroyed() => Game.Input.LetKeysGo(this);
}
