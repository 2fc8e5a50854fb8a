namespace Engine;

/// <summary>Takes one value from where it is when the tween starts to its target.</summary>
public sealed class Tween<T> : Tween
{
    readonly Func<T> get;
    readonly Action<T> set;
    readonly Func<T, T, float, T> mix;
    readonly Ease ease;
    readonly double seconds;
    TransformHold? hold;
    T from = default!;
    bool hasFrom;
    double shownTime;
    float wayBehind;

    internal Tween(IPlaced owner, Func<T> get, T to, float seconds, Ease ease, Action<T> set, Func<T, T, float, T> mix)
        : base(owner)
    {
        this.get = get;
        this.set = set;
        this.mix = mix;
        this.ease = ease;
        To = to;
        this.seconds = Math.Max(0, seconds);
    }

    public T To { get; private set; }

    private protected override double OwnLength => seconds;

    /// <summary>Jumps to this value when it starts, instead of going on from where things are.</summary>
    public Tween<T> From(T start)
    {
        from = start;
        hasFrom = true;
        return this;
    }

    /// <summary>Changes where it goes, on the way too: it bends there without a jump and arrives at the same time.</summary>
    public void Retarget(T target)
    {
        if (Running)
        {
            from = get();
            wayBehind = Way(shownTime);
        }

        To = target;
    }

    /// <summary>Lets a later tween of the same property take it over.</summary>
    internal Tween<T> Holding(TransformHold held)
    {
        hold = held;
        return this;
    }

    private protected override void Begin()
    {
        if (hold != null) Game.Tweens.Take(hold);
        if (!hasFrom) from = get();
    }

    private protected override void Show(double time)
    {
        shownTime = time;
        if (time >= seconds)
        {
            set(To);
            return;
        }

        var wayLeft = 1 - wayBehind;
        set(mix(from, To, MathF.Abs(wayLeft) < 1e-4f ? 1 : (Way(time) - wayBehind) / wayLeft));
    }

    private protected override void Leave()
    {
        if (hold != null) Game.Tweens.Release(hold);
    }

    float Way(double time) => seconds <= 0 ? 1 : ease.At((float)(time / seconds));
}
