namespace Engine;

/// <summary>Options that can be chained to any tween.</summary>
public static class TweenCalls
{
    /// <summary>Waits this many seconds before it starts.</summary>
    public static T After<T>(this T tween, double seconds) where T : Tween
    {
        tween.SetDelay(Math.Max(0, seconds));
        return tween;
    }

    /// <summary>Called when it starts, after its delay.</summary>
    public static T Started<T>(this T tween, Action call) where T : Tween
    {
        tween.OnStarted(call);
        return tween;
    }

    /// <summary>Called after each change.</summary>
    public static T EachStep<T>(this T tween, Action call) where T : Tween
    {
        tween.OnStep(call);
        return tween;
    }

    /// <summary>Called at its end, unless it was interrupted.</summary>
    public static T Then<T>(this T tween, Action call) where T : Tween
    {
        tween.OnFinished(call);
        return tween;
    }
}
