using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Ends the program in good order when no window can be opened. The library would go on without one and crash, and what it
/// writes just before is the only sign of it.
/// </summary>
static unsafe class WindowFailure
{
    // No display, no OpenGL, or one that is too old.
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
