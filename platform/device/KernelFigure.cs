/*
 * Keeps a file handle open and reads the figure afresh at each request, into a buffer on the
 * stack.
 */
using System.Buffers.Text;
using System.Text;
using Microsoft.Win32.SafeHandles;

namespace Platform;

/// <summary>Reads a line such as "MemAvailable: 812 kB" from one of Linux's /proc files, without allocating.</summary>
sealed class KernelFigure(string path, string name)
{
    readonly SafeFileHandle? file = Open(path);
    /// <summary>
    /// The line break ties the name to the start of a line, so it cannot match the end of a longer
    /// name.
    /// </summary>
    readonly byte[] label = Encoding.ASCII.GetBytes($"\n{name}:");

    /// <summary>Null on other systems.</summary>
    public long? Bytes
    {
        get
        {
            if (file == null) return null;
            Span<byte> text = stackalloc byte[4096];
            text = text[..RandomAccess.Read(file, text, fileOffset: 0)];
            var start = text.IndexOf(label);
            // Also the result when the label lies beyond the first 4096 bytes.
            if (start < 0) return null;
            var number = text[(start + label.Length)..].TrimStart(" \t"u8);
            // Shifting by 10 multiplies by 1024: 812 kB gives 831488 bytes.
            return Utf8Parser.TryParse(number, out long kibibytes, out _) ? kibibytes << 10 : null;
        }
    }

    static SafeFileHandle? Open(string path)
    {
        try
        {
            return OperatingSystem.IsLinux() ? File.OpenHandle(path, share: FileShare.ReadWrite) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
