using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Who draws: a graphics card, or a program that does its work on the processor and needs to be spared.</summary>
static unsafe class GraphicsCard
{
    const uint Renderer = 0x1F01;

    static readonly string[] Programs = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "Software", "GDI Generic", "Microsoft Basic Render"];

    /// <summary>Asked once a window is open; without an answer there is a card.</summary>
    public static bool IsMissing()
    {
        var library = OperatingSystem.IsWindows() ? "opengl32.dll"
            : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
            : "libGL.so.1";
        if (!NativeLibrary.TryLoad(library, out var handle) || !NativeLibrary.TryGetExport(handle, "glGetString", out var address)) return false;
        var name = Marshal.PtrToStringUTF8((nint)((delegate* unmanaged<uint, byte*>)address)(Renderer)) ?? "";
        return Programs.Any(program => name.Contains(program, StringComparison.OrdinalIgnoreCase));
    }
}
