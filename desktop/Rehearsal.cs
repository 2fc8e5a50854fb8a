using Backend;
using Blackjack;
using Engine;

/// <summary>
/// Plays a start unseen, on another thread, while the real one waits for the graphics driver. Much of a start goes into loading the game's
/// code, and this way most of it is there when the player's game begins.
/// </summary>
sealed class Rehearsal
{
    static readonly TimeSpan UntilTableIsThere = TimeSpan.FromSeconds(1);

    volatile bool over;

    public void Begin()
    {
        var playing = Task.Factory.StartNew(Play, TaskCreationOptions.LongRunning);

        // It has files to remove, also where the program ends because no window can be opened.
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            over = true;
            playing.Wait();
        };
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
