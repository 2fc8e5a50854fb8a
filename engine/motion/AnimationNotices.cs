namespace Engine;

/// <summary>
/// Collects the events of clips and states. They are delivered after the pose is complete, since a listener may play something else, switch
/// the object off or destroy it.
/// </summary>
sealed class AnimationNotices(Component owner)
{
    readonly Queue<Notice> waiting = new();

    public void Add(ClipCall call) => waiting.Enqueue(new(call, null, 0, false));

    public void Add(StateBehaviour behaviour, int state, bool entered) => waiting.Enqueue(new(default, behaviour, state, entered));

    public void Tell()
    {
        var game = RunningGame.Current;
        while (waiting.TryDequeue(out var notice))
        {
            if (owner.Destroyed) continue;
            if (notice.Behaviour == null)
            {
                if (game.Messages.Call(owner.Object, notice.Call.Method, notice.Call.Argument)) continue;
                game.Journal.Warning($"\"{owner.Name}\" has no method {notice.Call.Method} for its clip to call.");
                continue;
            }

            try
            {
                if (notice.Entered) notice.Behaviour.OnEntered(notice.State);
                else notice.Behaviour.OnExited(notice.State);
            }
            catch (Exception error)
            {
                game.Journal.Exception(error);
            }
        }
    }

    readonly record struct Notice(ClipCall Call, StateBehaviour? Behaviour, int State, bool Entered);
}
