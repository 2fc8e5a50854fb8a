namespace Engine;

/// <summary>Plays scripts in the real window.</summary>
public static class WindowScript
{
    /// <summary>Plays the steps to their end, and the game ends with them. Gives what went wrong, or null.</summary>
    public static string? Play(this WindowHost window, RunningGame game, Script script)
    {
        window.IsScripted = true;
        var player = new ScriptPlayer(game, script, new RealWindow(window, game));
        window.Run(game, () =>
        {
            player.Step();
            if (player.Ended) game.WantsToQuit = true;
        });
        return player.Ended ? player.Failure : "The window was closed before the script had ended.";
    }

    sealed class RealWindow(WindowHost window, RunningGame game) : IScriptWindow
    {
        public void Resize(int width, int height) => window.Resize(width, height);

        public void Hide(TimeSpan time) => window.Hide(time);

        public void SavePicture(string file) => window.Graphics.SavePicture(game, file);
    }
}
