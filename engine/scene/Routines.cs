namespace Engine;

/// <summary>Plays the routines of all components, each frame in the order in which they were started.</summary>
public sealed class Routines
{
    readonly RunningGame game;
    readonly List<Routine> running = [];

    internal Routines(RunningGame game) => this.game = game;

    internal Routine Start(Component owner, IEnumerator<Wait?> steps)
    {
        var routine = new Routine(owner, steps);
        if (!owner.Object.ActiveInTree || owner.Destroyed)
        {
            game.Journal.Error($"\"{owner.Name}\" is switched off or gone, so it plays no routine.");
            routine.Stop();
            return routine;
        }

        // Add it to the list first, since its first steps may switch off the object.
        running.Add(routine);
        routine.Advance(game);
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
