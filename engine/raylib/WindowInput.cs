using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Passes the mouse and keyboard input of the open window on to the game.</summary>
sealed class WindowInput : IDisposable
{
    /// <summary>The keys that repeat while they are held, as in any text field.</summary>
    static readonly KeyboardKey[] Repeating =
        [KeyboardKey.Backspace, KeyboardKey.Delete, KeyboardKey.Left, KeyboardKey.Right, KeyboardKey.Up, KeyboardKey.Down];

    static readonly KeyboardKey[] CommandKeys =
        OperatingSystem.IsMacOS() ? [KeyboardKey.LeftSuper, KeyboardKey.RightSuper] : [KeyboardKey.LeftControl, KeyboardKey.RightControl];

    readonly IQuickClicks? quickClicks = OperatingSystem.IsLinux() ? new X11QuickClicks()
        : OperatingSystem.IsWindows() && Environment.Is64BitProcess ? new WindowsQuickClicks()
        : null;

    Vector2 lastPointer;
    bool commandHeld;

    /// <summary>Reads the input. Raylib measures in points from the top left, the game in pixels from the bottom left.</summary>
    public void Poll(InputState input, Vector2 size)
    {
        var points = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var pointer = Raylib.GetMousePosition() * size / Vector2.Max(points, Vector2.One);

        // Only a mouse that has moved sets the pointer, so that a script can move it too.
        if (pointer != lastPointer) input.MovePointer(new(pointer.X, size.Y - pointer.Y));
        lastPointer = pointer;
        PollButton(input);
        var wheel = Raylib.GetMouseWheelMoveV();
        if (wheel != Vector2.Zero) input.Scroll(wheel);
        PollKeys(input);
    }

    public void Dispose() => quickClicks?.Dispose();

    void PollButton(InputState input)
    {
        var pressed = Raylib.IsMouseButtonPressed(MouseButton.Left);
        var missed = quickClicks?.Missed(pressed) ?? false;
        if (pressed || missed) input.PressPointer();
        if (Raylib.IsMouseButtonReleased(MouseButton.Left) || missed) input.ReleasePointer();
    }

    void PollKeys(InputState input)
    {
        var typed = false;
        for (var letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
        {
            input.Type(char.ConvertFromUtf32(letter));
            typed = true;
        }

        // The command key may be up again by now. A key that wrote a character is no command: it came after the release, or with
        // Control and Alt, which write letters such as "ą" on Windows.
        var command = commandHeld;
        commandHeld = Array.Exists(CommandKeys, static key => Raylib.IsKeyDown(key));
        for (var key = (KeyboardKey)Raylib.GetKeyPressed(); key != KeyboardKey.Null; key = (KeyboardKey)Raylib.GetKeyPressed())
        {
            command |= CommandKeys.Contains(key);
            input.PressKey(key.ToString());
            if (command && !typed) input.PressKey($"Command+{key}");
        }

        foreach (var key in Repeating)
        {
            if (Raylib.IsKeyPressedRepeat(key)) input.PressKey(key.ToString());
        }
    }
}
