using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Ends the program with a clear message when no window can be opened. Raylib would go on without one and crash, and its log is the
/// only sign of the failure.
/// </summary>
static unsafe class WindowFailure
{
    // What Raylib logs when there is no display, no OpenGL, or an OpenGL that is too old.
    static readonly string[] Signs = ["Failed to initialize", "Error: 65542", "Error: 65543"];

    public static void Watch() => Raylib.SetTraceLogCallback(&Hear);

    public static void StopWatching() => Raylib.SetTraceLogCallback(null);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* text, sbyte* values)
    {
        var line = Logging.GetLogMessage((nint)text, (nint)values);
        if (!Signs.Any(line.Contains)) return;
        Console.Error.WriteLine("No window can be opened: start the game on a desktop with OpenGL 3.3, or set DISPLAY to one.");
        Environment.Exit(1);
    }
}
