using Engine;

namespace Platform;

/// <summary>The program's launch arguments, as "--name value" or "--name" alone.</summary>
public static class LaunchArguments
{
    /// <summary>The value after the name: empty for a bare switch, null when the name was not given.</summary>
    public static string? Get(string name)
    {
        var given = RunningGame.Current.Setup.Arguments;
        for (var i = 0; i < given.Count; i++)
        {
            if (given[i] != "--" + name) continue;
            return i + 1 < given.Count && !given[i + 1].StartsWith("--", StringComparison.Ordinal) ? given[i + 1] : "";
        }

        return null;
    }
}
