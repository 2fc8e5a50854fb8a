namespace Engine;

/// <summary>A second copy was started on the same progress. Its message is for the player.</summary>
public sealed class GameAlreadyRunningException(string folder)
    : Exception(
        $"The game is already running with the progress in {folder}. "
        + $"Close it first, or start with {GameFolders.Argument} FOLDER to keep another one.");
