namespace Engine;

/// <summary>Waits for several tasks on the main thread. Task.WhenAll and Task.WhenAny may leave it.</summary>
public static class Waits
{
    /// <summary>The first task to end, however it ended. The others go on.</summary>
    public static Task<Task> FirstOf(params ReadOnlySpan<Task> tasks)
    {
        var first = new Completion<Task>();
        foreach (var task in tasks) Watch(task, first);
        return first.Task;
    }

    /// <summary>Ends when all have ended, and fails with the first failure.</summary>
    public static async Task All(IEnumerable<Task> tasks)
    {
        Task? failed = null;
        foreach (var task in tasks.ToArray())
        {
            try
            {
                await task;
            }
            catch (Exception)
            {
                failed ??= task;
            }
        }

        if (failed != null) await failed;
    }

    /// <summary>Starts an operation that nobody waits for; its failure goes to the exception log.</summary>
    public static async void Forget(this Task task)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
            // Cancelled on purpose: nothing went wrong.
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
        }
    }

    static async void Watch(Task task, Completion<Task> first)
    {
        try
        {
            await task;
        }
        catch (Exception)
        {
            // The caller gets the task, and finds the failure there.
        }

        first.Complete(task);
    }
}
