namespace Engine;

/// <summary>Plays scripts in a game without a window.</summary>
public static class HeadlessScript
{
    /// <summary>Plays the steps to their end; a step that fails throws a <see cref="ScriptException"/>.</summary>
    public static void Play(this HeadlessGame game, string steps)
    {
        var player = new ScriptPlayer(game.Game, Script.Parse(steps), new HeadlessWindow(game));
        for (player.Step(); !player.Ended; player.Step()) game.Frame();
        if (player.Failure != null) throw new ScriptException(player.Failure);
    }

    sealed class HeadlessWindow(HeadlessGame game) : IScriptWindow
    {
        public void Resize(int width, int height) => game.Resize(width, height);

        public void Hide(TimeSpan time)
        {
            game.Game.Lifecycle.SetPaused(true);
            game.Game.Lifecycle.ComeBack(time);
        }

        public void SavePicture(string file) => game.Game.Journal.Info($"No picture {file}: there is no window.");
    }
}
