using System.Diagnostics;
using Xunit;

namespace Tests.Window;

/// <summary>Runs a program that opens a window. Where there is no display it brings a virtual one, or else the test is skipped.</summary>
static class WindowedRun
{
    /// <summary>Only for a program that hangs: a busy machine may take many times as long as a quiet one.</summary>
    public static readonly TimeSpan Longest = TimeSpan.FromMinutes(6);

    const string VirtualDisplay = "/usr/bin/xvfb-run";

    public static string Game => Path.Combine(AppContext.BaseDirectory, "blackjack");

    public static string Tests => Path.Combine(AppContext.BaseDirectory, "Tests");

    static bool HasDisplay => !OperatingSystem.IsLinux() || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));

    /// <summary>Returns the program's exit code and its complaints, without those about a missing sound device.</summary>
    public static (int Code, string Said) Of(params string[] command)
    {
        if (HasDisplay) return Run(command);
        Assert.SkipUnless(File.Exists(VirtualDisplay), "There is no display: install the package xvfb.");
        return Run([VirtualDisplay, "--auto-servernum", "--server-args", "-screen 0 2560x1600x24", .. command]);
    }

    public static (int Code, string Said) WithoutDisplay(params string[] command) => Run(command, display: "");

    static (int Code, string Said) Run(string[] command, string? display = null)
    {
        // A virtual display sends its program's complaints to the usual output.
        var start = new ProcessStartInfo(command[0], command[1..]) { RedirectStandardError = true, RedirectStandardOutput = true };

        // The game's own server is never behind a proxy.
        start.Environment["http_proxy"] = "http://proxy.invalid:1";
        start.Environment.Remove("no_proxy");
        start.Environment.Remove("NO_PROXY");
        if (display != null) start.Environment["DISPLAY"] = display;
        using var program = Process.Start(start)!;
        var (said, printed) = (program.StandardError.ReadToEndAsync(), program.StandardOutput.ReadToEndAsync());
        if (!program.WaitForExit(Longest)) program.Kill(entireProcessTree: true);
        program.WaitForExit();
        var lines = $"{said.Result}\n{printed.Result}".Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        return (program.ExitCode, string.Join('\n', lines.Where(static line => !IsChatter(line))));
    }

    static bool IsChatter(string line) =>
        line.StartsWith("No sound:", StringComparison.Ordinal) || line.StartsWith("WARNING: ", StringComparison.Ordinal);
}
