namespace Engine;

/// <summary>
/// The one way to work on another thread. The answer comes back on the main thread, and a stepped clock stands still until
/// it is there, so that two runs of a test are the same.
/// </summary>
public sealed class Background
{
    readonly Queue<Job> running = new();
    readonly RunningGame game;

    internal Background(RunningGame game) => this.game = game;

    public Task<T> Run<T>(Func<T> work)
    {
        var answer = new Completion<T>();
        var job = new Job(Task.Run(() =>
        {
            using var _ = game.EnterFromAnotherThread();
            return work();
        }));
        job.Deliver = () =>
        {
            var done = (Task<T>)job.Work;
            if (done.IsFaulted) answer.Fail(done.Exception!.InnerException!);
            else answer.Complete(done.Result);
        };
        running.Enqueue(job);
        return answer.Task;
    }

    public Task Run(Action work) => Run(() =>
    {
        work();
        return true;
    });

    /// <summary>Hands out finished work in the order in which it was started.</summary>
    internal void DeliverFinished(bool waitForAll)
    {
        while (running.TryPeek(out var first) && (waitForAll || first.Work.IsCompleted))
        {
            if (waitForAll) Task.WaitAny(first.Work);
            running.Dequeue();
            first.Deliver();
        }
    }

    sealed class Job(Task work)
    {
        public Task Work { get; } = work;

        public Action Deliver { get; set; } = static () => { };
    }
}
