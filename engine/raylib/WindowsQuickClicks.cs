using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Reads the window's messages on their way to Raylib, so both hear of a click in the same poll.</summary>
sealed unsafe partial class WindowsQuickClicks : IQuickClicks
{
    const string User = "user32.dll";
    const int ProcedureSlot = -4;
    const uint LeftButtonDown = 0x201;
    const uint LeftButtonUp = 0x202;

    readonly nint window = (nint)Raylib.GetWindowHandle();
    readonly nint next;

    // Windows has only its address, which would not keep it from the garbage collector.
    readonly Procedure own;

    bool down;
    bool clicked;

    public WindowsQuickClicks()
    {
        own = Hear;
        next = SetWindowLongPtrW(window, ProcedureSlot, Marshal.GetFunctionPointerForDelegate(own));
    }

    delegate nint Procedure(nint window, uint message, nint first, nint second);

    public bool Missed(bool seen)
    {
        var missed = clicked && !seen;
        (down, clicked) = (false, false);
        return missed;
    }

    public void Dispose() => SetWindowLongPtrW(window, ProcedureSlot, next);

    nint Hear(nint receiver, uint message, nint first, nint second)
    {
        down |= message == LeftButtonDown;
        clicked |= down && message == LeftButtonUp;
        return CallWindowProcW(next, receiver, message, first, second);
    }

    // A 32-bit process has no function of this name.
    [LibraryImport(User)]
    private static partial nint SetWindowLongPtrW(nint window, int slot, nint value);

    [LibraryImport(User)]
    private static partial nint CallWindowProcW(nint procedure, nint window, uint message, nint first, nint second);
}
