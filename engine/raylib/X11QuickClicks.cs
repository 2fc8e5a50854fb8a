/*
 * Finds left clicks that begin and end between two polls of Raylib, which then never reports them
 * as pressed. The constructor opens a second X connection and asks for button events on the root
 * window. Each call of Missed first judges the click that earlier calls recorded, then lets Hear
 * drain the queue into down, clicked and noticed. These fields carry a click from one poll to the
 * next, so Missed has to be called in every poll.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Listens to the mouse buttons on a connection of its own to the X server.</summary>
sealed unsafe partial class X11QuickClicks : IQuickClicks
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

    public X11QuickClicks()
    {
        try
        {
            display = XOpenDisplay(0);
            // If only the XInput library is missing, this throws with display already set. Missed
            // then polls a connection without button events and returns false.
            if (display != 0) Listen();
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Without these libraries ordinary clicks still work.
        }
    }

    public bool Missed(bool seen)
    {
        if (display == 0) return false;

        // A click is judged one poll after it arrived here, since Raylib may get it a little later.
        noticed |= seen;
        // A click drained in poll 1 sets clicked, but poll 1 returns false. In poll 2 it counts as
        // missed unless Raylib saw the press by then.
        var missed = clicked && !noticed;
        clicked = false;
        while (XPending(display) > 0) Hear();
        return missed;
    }

    public void Dispose()
    {
        // display keeps its value, so Missed must not be called after this.
        if (display != 0) XCloseDisplay(display);
    }

    void Listen()
    {
        var (major, minor) = (2, 2);
        // The client has to announce its XInput 2 version before it selects events.
        XIQueryVersion(display, ref major, ref minor);
        // One bit for each event type: 15 is bit 7 of byte 1, and 16 is bit 0 of byte 2, hence
        // three bytes.
        var events = stackalloc byte[] { 0, 1 << (ButtonDown % 8), 1 << (ButtonUp % 8) };
        var mask = new EventMask { Device = AllMasterDevices, Length = 3, Bits = events };
        XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
    }

    void Hear()
    {
        var heard = default(Event);
        XNextEvent(display, &heard);
        // Data may be read only after this call succeeds, and only until XFreeEventData.
        if (XGetEventData(display, &heard) == 0) return;
        if (heard.Data->Button == LeftButton && heard.Kind == ButtonDown)
        {
            // The root window also reports presses outside the game, which must not count.
            down = Raylib.IsCursorOnScreen();
            // Raylib may have taken in this press already, in an earlier poll or this one.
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

    /// <summary>An X11 event, with room for the largest kind. Only the fields that are read are declared.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Event
    {
        /// <summary>
        /// These offsets fit the 64-bit layout, where pointers and longs take eight bytes.
        /// </summary>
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
