using System.Numerics;

namespace Engine;

/// <summary>
/// Gives an outermost canvas units of its own, so that a screen is laid out once for windows of every size.
/// </summary>
public sealed class CanvasScaler : Component
{
    /// <summary>The squarest wide window that screens are laid out for. In a squarer one everything stands smaller.</summary>
    public static readonly Vector2 Wide = new(4000 / 3f, 1000);

    /// <summary>The squarest tall one.</summary>
    public static readonly Vector2 Tall = new(900, 1600);

    /// <summary>So many units fit into the window both ways. Without it a wide one is 1000 high, a tall one 900 wide.</summary>
    public Vector2? ReferenceResolution
    {
        get;
        set
        {
            field = value;

            // Whoever follows the window next asks for the size of the canvas.
            if (Object.Exists() && Object.ActiveInTree) Get<Canvas>()?.FitToWindow(Game.Screen.Size);
        }
    }

    /// <summary>Between 0, where the width alone counts, and 1, where the height does. Without it the reference always fits.</summary>
    public float? Match { get; set; }

    internal float PixelsPerUnit(Vector2 window)
    {
        var fit = window / (ReferenceResolution ?? (Game.Screen.IsWide ? Wide : Tall));
        var scale = Match is { } match ? MathF.Pow(fit.X, 1 - match) * MathF.Pow(fit.Y, match) : Math.Min(fit.X, fit.Y);
        return Math.Max(scale, 0.01f);
    }
}
