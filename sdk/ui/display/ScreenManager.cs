using System.Numerics;
using Engine;

namespace KestRune.UI;

/// <summary>
/// Watches the window and tells when its layout has to change: another size, another orientation, another density. Layouts that
/// depend on them ask here.
/// </summary>
public class ScreenManager : Component
{
    const float CheckEvery = 0.3f;

    static readonly PerGame<ScreenManager?> Latest = new(() => null);

    /// <summary>Screens with at least this diagonal count as wide, which is what tablets are.</summary>
    public float minWidescreenDiagonalInInches = 1000;

    public float minScreenWidthForBigBannerInInches = 1000;

    public bool allowForceAutorotationForWideScreenDevices = true;

    /// <summary>The outermost canvas; without one given, that around this object.</summary>
    public Canvas? canvas;

    float previousScreenDpi;
    Vector2 previousCanvasSize;
    bool previouslyLandscape;
    bool resized;

    /// <summary>Raised once at the start, and then after each change.</summary>
    public event Action? ScreenChanged;

    public static ScreenManager Instance
    {
        get => Latest.Value ?? throw new InvalidOperationException("No layout can follow the window: the first scene needs a ScreenManager.");
        private set => Latest.Value = value;
    }

    static Vector2 Size => Game.Screen.Size;

    static Box SafeArea => Kestrune.SafeArea.Screen.SafeArea;

    public bool IsPortraitOrientation() => !IsLandscapeOrientation();

    /// <summary>A square window is landscape.</summary>
    public bool IsLandscapeOrientation() => Game.Screen.IsWide;

    public bool IsWideScreen() => Size.Length() / KRNScreen.dpi >= minWidescreenDiagonalInInches;

    public bool IsWideForBigBanner() => Size.X / KRNScreen.dpi >= minScreenWidthForBigBannerInInches;

    public bool HasTopSafeArea() => GetTopSafeAreaOffset() > 0;

    public float GetTopSafeAreaOffset() => Size.Y - SafeArea.Top;

    public bool HasBottomSafeArea() => GetBottomSafeAreaOffset() > 0;

    public float GetBottomSafeAreaOffset() => SafeArea.Y;

    /// <summary>Upside down, a notch would lie among the buttons.</summary>
    public void EnableAutoRotation()
    {
        var rotation = Platform.ScreenRotation.Current;
        rotation.Allowed = (Portrait: true, PortraitUpsideDown: !HasTopSafeArea(), LandscapeLeft: true, LandscapeRight: true);
        rotation.Orientation = Platform.ScreenRotation.Turn.AutoRotation;
    }

    public void UpdateOrientationAndResolution()
    {
        if (!LookForChanges()) return;
        ScreenChanged?.Invoke();
    }

    protected override void OnCreated()
    {
        Instance = this;
        canvas ??= Object.GetAbove<Canvas>()?.Root;
        LookForChanges();
        Game.Screen.Resized += OnResized;
    }

    protected override void OnStart()
    {
        ScreenChanged?.Invoke();
        StartRoutine(CheckAgainAndAgain());
        StartRoutine(LetWideScreensTurn());
    }

    protected override void OnPaused(bool paused)
    {
        if (!paused) UpdateOrientationAndResolution();
    }

    protected override void OnFocused(bool focused)
    {
        if (focused) UpdateOrientationAndResolution();
    }

    protected override void OnUpdate()
    {
        if (!resized) return;
        resized = false;
        UpdateOrientationAndResolution();
    }

    protected override void OnDestroyed() => Game.Screen.Resized -= OnResized;

    // The canvas follows the window in the layout of this frame, so the next one looks.
    void OnResized() => resized = true;

    IEnumerator<Wait?> LetWideScreensTurn()
    {
        yield return null;
        if (allowForceAutorotationForWideScreenDevices && IsWideScreen()) EnableAutoRotation();
    }

    IEnumerator<Wait?> CheckAgainAndAgain()
    {
        var pause = Wait.Seconds(CheckEvery);
        while (true)
        {
            yield return pause;
            UpdateOrientationAndResolution();
        }
    }

    bool LookForChanges()
    {
        var now = (canvas?.Size ?? Size, IsLandscapeOrientation(), KRNScreen.dpi);
        if (now == (previousCanvasSize, previouslyLandscape, previousScreenDpi)) return false;
        (previousCanvasSize, previouslyLandscape, previousScreenDpi) = now;
        return true;
    }
}
