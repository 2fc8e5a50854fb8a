namespace Kestrune.Ads;

/// <summary>The callback that waits for the end of a show, and whether a reward was earned. It is called once.</summary>
sealed class ShowCallback
{
    Action<bool>? waiting;

    public bool Result { get; set; }

    public void Begin(Action<bool>? callback) => (waiting, Result) = (callback, false);

    public void Begin(Action? callback) => Begin(_ => callback?.Invoke());

    /// <summary>The reward is earned, while the show goes on.</summary>
    public void Earn(Action? listeners)
    {
        Result = true;
        Guard.Run(() => listeners?.Invoke());
    }

    /// <summary>The callback is cleared before it is called, since it may begin the next show at once.</summary>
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
