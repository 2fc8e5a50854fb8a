using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Finds clicks so short that button down and up arrive together, as those of touch pads and of other programs do. The window
/// library keeps only the last of the two, so on X11 the buttons are also heard at their source.
/// </summary>
sealed unsafe partial class QuickClicks : IDisposable
{
    const string X11 = "libX11.so.6";
    const string XInput = "libXi.so.6";
    const int AllMasterDevices = 1;
    const int ButtonDown = 15;
    const int ButtonUp = 16;
    const int LeftButton = 1;

    readonly nint display;
    bool down;
    bool clicked;
    bool noticed;

    public QuickClicks()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            display = XOpenDisplay(0);
            if (display != 0) Listen();
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Without these libraries ordinary clicks still work.
        }
    }

    /// <summary>Asked after each look at the input. True when a whole click went unseen.</summary>
    /// <param name="seen">The window library has just seen the button go down.</param>
    public bool Missed(bool seen)
    {
        if (display == 0) return false;

        // A click is judged one look after it was heard here, since the library may hear of it a little later.
        noticed |= seen;
        var missed = clicked && !noticed;
        clicked = false;
        while (XPending(display) > 0) Hear();
        return missed;
    }

    public void Dispose()
    {
        if (display != 0) XCloseDisplay(display);
    }

    void Listen()
    {
        var (major, minor) = (2, 2);
        XIQueryVersion(display, ref major, ref minor);
        var events = stackalloc byte[] { 0, 1 << (ButtonDown % 8), 1 << (ButtonUp % 8) };
        var mask = new EventMask { Device = AllMasterDevices, Length = 3, Bits = events };
        XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
    }

    void Hear()
    {
        var heard = default(Event);
        XNextEvent(display, &heard);
        if (XGetEventData(display, &heard) == 0) return;
        if (heard.Data->Button == LeftButton && heard.Kind == ButtonDown)
        {
            down = Raylib.IsCursorOnScreen();
            noticed = Raylib.IsMouseButtonDown(MouseButton.Left);
        }
        else if (heard.Data->Button == LeftButton)
        {
            clicked = down;
        }

        XFreeEventData(display, &heard);
    }

    [LibraryImport(X11)]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport(X11)]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport(X11)]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport(X11)]
    private static partial int XPending(nint display);

    [LibraryImport(X11)]
    private static partial int XNextEvent(nint display, Event* next);

    [LibraryImport(X11)]
    private static partial int XGetEventData(nint display, Event* of);

    [LibraryImport(X11)]
    private static partial void XFreeEventData(nint display, Event* of);

    [LibraryImport(XInput)]
    private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport(XInput)]
    private static partial int XISelectEvents(nint display, nint window, EventMask* masks, int count);

    struct EventMask
    {
        public int Device;
        public int Length;
        public byte* Bits;
    }

    /// <summary>As the system lays it out; others than those asked for may be larger.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Event
    {
        [FieldOffset(36)]
        public int Kind;

        [FieldOffset(48)]
        public ButtonData* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    struct ButtonData
    {
        [FieldOffset(56)]
        public int Button;
    }
}
