namespace Engine;

/// <summary>
/// The one way to run work on another thread; the result comes back on the main thread. On a stepped clock the frame waits for the work at
/// a fixed point, so that two runs of a test are the same.
/// </summary>
public sealed class Background
{
    readonly List<Job> running = [];
    readonly RunningGame game;

    internal Background(RunningGame game) => this.game = game;

    public Task<T> Run<T>(Func<T> work)
    {
        var answer = new Completion<T>();
        var job = new Job(new Task<T>(() =>
        {
            using var _ = game.EnterFromAnotherThread();
            return work();
        }));
        if (!game.Stepped) job.Start();
        job.Deliver = () =>
        {
            var done = (Task<T>)job.Work;
            if (done.IsCanceled) answer.Cancel();
            else if (done.IsFaulted) answer.Fail(done.Exception!.InnerException!);
            else answer.Complete(done.Result);
        };
        running.Add(job);
        return answer.Task;
    }

    public Task Run(Action work) => Run(() =>
    {
        work();
        return true;
    });

    /// <summary>Delivers finished work in the order in which it was started. Slow work does not hold up later work.</summary>
    internal void DeliverFinished()
    {
        for (var i = 0; i < running.Count;)
        {
            var job = running[i];
            if (game.Stepped)
            {
                job.Start();
                Task.WaitAny(job.Work);
            }

            if (job.Work.IsCompleted)
            {
                running.RemoveAt(i);
                job.Deliver();
            }
            else
            {
                i++;
            }
        }
    }

    sealed class Job(Task work)
    {
        public Task Work { get; } = work;

        public Action Deliver { get; set; } = static () => { };

        public void Start() => Work.Start(TaskScheduler.Default);
    }
}
