using Platform;

namespace Kestrune.CommandLine;

/// <summary>The arguments with which the program was started.</summary>
public static class CommandLine
{
    /// <summary>The value of the argument: empty for a bare switch, null when it was not given.</summary>
    public static string? Get(string argumentName) => LaunchArguments.Get(argumentName);
}
