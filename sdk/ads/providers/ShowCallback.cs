namespace Kestrune.Ads;

/// <summary>The caller who waits for the end of a show, and whether a reward was earned in it. It is answered once.</summary>
sealed class ShowCallback
{
    Action<bool>? waiting;

    public bool Result { get; set; }

    public void Begin(Action<bool>? callback) => (waiting, Result) = (callback, false);

    public void Begin(Action? callback) => Begin(_ => callback?.Invoke());

    /// <summary>The caller is let go first, since it may begin the next show at once.</summary>
    public void Finish()
    {
        var callback = waiting;
        waiting = null;
        callback?.Invoke(Result);
    }

    /// <summary>Raises the notice that ends the show, and answers the caller even if a listener throws.</summary>
    public void FinishAfter(Action notice)
    {
        Guard.Run(notice);
        Guard.Run(Finish);
    }
}
