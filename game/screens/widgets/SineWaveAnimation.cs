using System.Numerics;
using Engine;

namespace KestRune.UI;

/// <summary>Lets an element float about its place.</summary>
public sealed class SineWaveAnimation : Component
{
    /// <summary>How far it goes to either side.</summary>
    public Vector2 animationMotion;

    /// <summary>In seconds, so that several do not move as one.</summary>
    public float timingOffset;

    /// <summary>Jumps up to one side instead.</summary>
    public bool bounce;

    Vector2 home;

    protected override void OnStart() => home = Object.Place().AnchoredPosition;

    protected override void OnUpdate()
    {
        var part = (float)Math.Sin(Game.Clock.GameSeconds + timingOffset);
        Object.Place().AnchoredPosition = home + (animationMotion * (bounce ? Math.Abs(part) : part));
    }
}
