namespace Engine;

/// <summary>Plays the routines of all components, each frame in the order in which they were started.</summary>
public sealed class Routines
{
    readonly RunningGame game;
    readonly List<Routine> running = [];

    internal Routines(RunningGame game) => this.game = game;

    internal Routine Start(Component owner, IEnumerator<Wait?> steps)
    {
        if (!owner.Exists() || !owner.Object.ActiveInTree)
        {
            throw new InvalidOperationException($"\"{owner.Object.Name}\" is switched off or gone, so it can play no routine.");
        }

        var routine = new Routine(owner, steps);
        routine.Advance(game);
        if (!routine.Ended) running.Add(routine);
        return routine;
    }

    internal void Run()
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            if (running[i].Owner.Destroyed) running[i].Stop();
            running[i].Advance(game);
        }

        running.RemoveAll(static routine => routine.Ended);
    }

    internal void EndOf(Component owner)
    {
        foreach (var routine in running)
        {
            if (routine.Owner == owner) routine.Stop();
        }
    }
}
