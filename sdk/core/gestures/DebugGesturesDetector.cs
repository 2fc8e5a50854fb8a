using System.Numerics;
using Kestrune.Platform.Extra;

namespace KestRune;

/// <summary>
/// Recognises what a tester draws on the screen. The pointer drags an anchor behind it; whenever it gets far enough ahead, the
/// way it went counts as a stroke.
/// </summary>
public sealed class DebugGesturesDetector : PersistentSceneSingleton<DebugGesturesDetector>
{
    const float DegreesPerDirection = 45;

    // Half a sector clockwise of the x axis, so that each direction lies in the middle of its sector.
    static readonly Vector2 baseDirection = new(MathF.Cos(MathF.PI / 8), -MathF.Sin(MathF.PI / 8));

    readonly List<DebugGestureSymbol> symbolDefinitions = [];
    readonly List<GestureDirection> movementDirectionsRecord = [];
    Vector2 mousePosition;
    float baseGestureThreshold = 5;
    float gestureThreshold;

    /// <summary>Raised with the name of the symbol that was drawn.</summary>
    public event Action<string>? GestureSymbolDetected;

    public bool DetectGestures { get; set; }

    /// <summary>A stroke is as long as the shorter side of the screen divided by this.</summary>
    public float BaseGestureThreshold
    {
        get => baseGestureThreshold;
        set
        {
            baseGestureThreshold = value;
            RecalculateGestureThreshold();
        }
    }

    /// <summary>How fast the anchor follows: the higher, the faster a stroke has to be drawn.</summary>
    public float MousePositionDriftCoefficient { get; set; } = 5;

    public static GestureDirection DirectionFromAngle(float angle)
    {
        const int Directions = 8;
        return (GestureDirection)((int)((angle + 180) / DegreesPerDirection) % Directions);
    }

    /// <summary>To be called after the size of the screen has changed.</summary>
    public void RecalculateGestureThreshold() =>
        gestureThreshold = MathF.Min(Game.Screen.Size.X, Game.Screen.Size.Y) / baseGestureThreshold;

    public void AddGestureSymbol(DebugGestureSymbol symbol) => symbolDefinitions.Add(symbol);

    public void AddGestureSymbol(string name, GestureDirection[] gestures) => AddGestureSymbol(new DebugGestureSymbol(name, gestures));

    protected override void OnStart() => RecalculateGestureThreshold();

    protected override void OnUpdate()
    {
        if (!DetectGestures) return;
        if (Game.Input.PointerPressed) mousePosition = Game.Input.Pointer;
        if (Game.Input.PointerDown) Follow(Game.Input.Pointer);
        if (Game.Input.PointerReleased) Finish();
    }

    void Follow(Vector2 pointer)
    {
        if (Vector2.Distance(mousePosition, pointer) < gestureThreshold)
        {
            mousePosition = Vector2.Lerp(mousePosition, pointer, Math.Clamp(Game.Clock.FrameSeconds * MousePositionDriftCoefficient, 0, 1));
            return;
        }

        var back = mousePosition - pointer;
        var angle = MathF.Atan2(Vector2.Cross(baseDirection, back), Vector2.Dot(baseDirection, back));
        var direction = DirectionFromAngle(float.RadiansToDegrees(angle));
        if (movementDirectionsRecord is not [.., var last] || last != direction) movementDirectionsRecord.Add(direction);
        mousePosition = pointer;
    }

    void Finish()
    {
        var drawn = symbolDefinitions.Find(symbol => symbol.Gestures.SequenceEqual(movementDirectionsRecord));
        movementDirectionsRecord.Clear();
        if (drawn != null) GestureSymbolDetected?.Invoke(drawn.Name);
    }
}
