using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Finds out whether a graphics card draws, or a much slower software renderer.</summary>
static unsafe class GraphicsCard
{
    const uint Renderer = 0x1F01;

    static readonly string[] Programs = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "Software", "GDI Generic", "Microsoft Basic Render"];

    /// <summary>True for a known software renderer, false when the driver cannot be asked. It needs an open window.</summary>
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
