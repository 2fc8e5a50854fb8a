namespace Engine;

/// <summary>
/// Tweens one after the other, or beside each other, as one. A step starts when the one before is over, however short it is;
/// a sequence can be a step of another.
/// </summary>
public sealed class Sequence : Tween
{
    readonly List<Step> steps = [];
    int current;
    double currentStart;

    /// <param name="owner">When it is destroyed, the sequence ends.</param>
    public Sequence(IPlaced owner)
        : base(owner)
    {
    }

    private protected override double OwnLength
    {
        get
        {
            var length = 0.0;
            foreach (var step in steps) length += step.Length;
            return length;
        }
    }

    /// <summary>Plays when everything before is over.</summary>
    public Sequence Append(Tween tween)
    {
        steps.Add(new Step());
        return Join(tween);
    }

    /// <summary>Starts together with what was appended last.</summary>
    public Sequence Join(Tween tween)
    {
        tween.TakeIntoSequence();
        if (steps.Count == 0) steps.Add(new Step());
        steps[^1].Tweens.Add(tween);
        return this;
    }

    public Sequence Wait(double seconds)
    {
        steps.Add(new Step { Wait = seconds });
        return this;
    }

    public Sequence Call(Action call)
    {
        steps.Add(new Step { Call = call });
        return this;
    }

    private protected override void Begin()
    {
    }

    private protected override void Show(double time)
    {
        while (Running && current < steps.Count)
        {
            var step = steps[current];
            if (!step.Called)
            {
                step.Called = true;
                Tell(step.Call);
            }

            for (var i = 0; i < step.Tweens.Count && Running; i++) step.Tweens[i].PlayTo(time - currentStart);

            if (!Running || time < currentStart + step.Length - GameClock.Allowance) return;
            currentStart += step.Length;
            current++;
        }
    }

    private protected override void Leave()
    {
        foreach (var step in steps)
        {
            foreach (var tween in step.Tweens) tween.Stop();
        }
    }

    sealed class Step
    {
        public List<Tween> Tweens { get; } = [];

        public double Wait { get; init; }

        public Action? Call { get; init; }

        public bool Called { get; set; }

        public double Length
        {
            get
            {
                var length = Wait;
                foreach (var tween in Tweens) length = Math.Max(length, tween.Length);
                return length;
            }
        }
    }
}
