using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine;

namespace Tests.Files;

/// <summary>A second process that saves one file over and over, to be killed in the middle of it.</summary>
static class EndlessSaver
{
    public const string Command = "save-until-killed";

    // So much that nearly all of its time goes into writing.
    const int Length = 2_000_000;

    public static Process Start(string target)
    {
        var start = new ProcessStartInfo(Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet")
        {
            ArgumentList = { "exec", typeof(EndlessSaver).Assembly.Location, Command, target },
            RedirectStandardOutput = true,
        };
        return Process.Start(start)!;
    }

    /// <summary>The number that fills the whole file, or -1 when the file is not whole.</summary>
    public static int NumberIn(string target)
    {
        var numbers = MemoryMarshal.Cast<byte, int>(File.ReadAllBytes(target));
        return numbers.Length == Length && numbers.IndexOfAnyExcept(numbers[0]) < 0 ? numbers[0] : -1;
    }

    public static int SaveUntilKilled(string target)
    {
        var numbers = new int[Length];
        for (var number = File.Exists(target) ? NumberIn(target) + 1 : 1; ; number++)
        {
            Array.Fill(numbers, number);

            // Whoever kills on this line hits the middle of a save.
            Console.WriteLine(number);
            SafeFile.WriteBytes(target, MemoryMarshal.AsBytes<int>(numbers));
        }
    }
}
