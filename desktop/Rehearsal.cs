using Backend;
using Blackjack;
using Engine;

/// <summary>
/// Plays a start unseen, on another thread, while the real one waits for the graphics driver. Much of a start goes into loading the game's
/// code, and this way most of it is there when the player's game begins.
/// </summary>
sealed class Rehearsal : IDisposable
{
    static readonly TimeSpan UntilTableIsThere = TimeSpan.FromSeconds(1);

    readonly Task playing;
    volatile bool over;

    public Rehearsal() => playing = Task.Factory.StartNew(Play, TaskCreationOptions.LongRunning);

    public void Dispose()
    {
        over = true;
        playing.Wait();
    }

    void Play()
    {
        try
        {
            using var game = HeadlessGame.Start(static setup => setup with { WebHandler = new ServerInProcess(new LocalServer()) });
            GameStart.Begin(game.Game);
            while (!over && game.Game.Clock.SinceStart < UntilTableIsThere) game.Frame();
        }
        catch (Exception)
        {
            // The start merely takes longer. If it fails too, it says why.
        }
    }
}
