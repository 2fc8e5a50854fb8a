/*
 * Supplies the folder that is measured as the game's size, by default AppContext.BaseDirectory.
 */
namespace Platform;

/// <summary>Where the game is installed.</summary>
public static class ProgramFolder
{
    public static readonly Answer<string> Path =
        new("program_folder", "the folder whose size is reported as the game's; the program's own", () => AppContext.BaseDirectory);
}
