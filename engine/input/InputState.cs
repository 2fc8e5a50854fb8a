using System.Numerics;

namespace Engine;

/// <summary>The state of pointer and keys. The window, scripts and tests all write here, so the game cannot tell them apart.</summary>
public sealed class InputState
{
    readonly HashSet<string> pressedKeys = new(StringComparer.OrdinalIgnoreCase);
    readonly List<Component> keyHolders = [];

    /// <summary>In pixels, from the bottom left.</summary>
    public Vector2 Pointer { get; private set; }

    public bool PointerDown { get; private set; }

    /// <summary>The pointer went down since the last frame.</summary>
    public bool PointerPressed { get; private set; }

    /// <summary>The pointer went up since the last frame.</summary>
    public bool PointerReleased { get; private set; }

    /// <summary>The pointer is a finger, so nothing is hovered after it lifts.</summary>
    public bool PointerIsTouch { get; private set; }

    public Vector2 Scrolled { get; private set; }

    /// <summary>Characters typed since the last frame.</summary>
    public string Typed { get; private set; } = "";

    /// <summary>A dialog above the game has captured the keyboard.</summary>
    public bool KeysAreHeld => keyHolders.Count > 0;

    /// <summary>Who has the keyboard in this frame; null while the game has it.</summary>
    internal Component? KeyHolder { get; private set; }

    /// <summary>
    /// Whether the key went down since the last frame; "Escape" is the back key, and "Command+V" is V with the system's key for copy and
    /// paste. While the keys are held, only their holder gets true.
    /// </summary>
    public bool WasPressed(string key, Component? by = null) => by == KeyHolder && pressedKeys.Contains(key);

    /// <summary>Captures the keyboard from the next frame on, so that the key which opened or closed something does nothing else.</summary>
    public void HoldKeys(Component holder) => keyHolders.Add(holder);

    /// <summary>Releases the keyboard to its previous holder.</summary>
    public void LetKeysGo(Component holder) => keyHolders.Remove(holder);

    /// <summary>While a finger is on the screen, and in the frame in which it lifts, a mouse moves nothing.</summary>
    public void MovePointer(Vector2 place, bool touch = false)
    {
        if (PointerIsTouch && !touch && (PointerDown || PointerReleased)) return;
        Pointer = place;
        PointerIsTouch = touch;
    }

    public void PressPointer()
    {
        PointerPressed = true;
        PointerDown = true;
    }

    public void ReleasePointer()
    {
        PointerReleased = true;
        PointerDown = false;
    }

    public void Scroll(Vector2 distance) => Scrolled += distance;

    public void PressKey(string key) => pressedKeys.Add(key);

    public void Type(string text) => Typed += text;

    internal void EndFrame()
    {
        PointerPressed = false;
        PointerReleased = false;
        Scrolled = Vector2.Zero;
        Typed = "";
        pressedKeys.Clear();
        KeyHolder = keyHolders.LastOrDefault();
    }
}
