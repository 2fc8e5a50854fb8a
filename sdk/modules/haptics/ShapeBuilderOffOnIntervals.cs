namespace KestRune.HapticFeedback;

/// <summary>For vibrators that know only on and off: the stronger a buzz, the longer its pulses and the shorter the gaps.</summary>
public sealed class ShapeBuilderOffOnIntervals : BaseShapeBuilder
{
    const int MinRampDuration = 200;
    const int MinPauseDuration = 100;
    const int FrameOnTimeMin = 5;
    const int FrameOnTimeMax = 30;
    const int FrameOffTimeMin = 10;
    const int FrameOffTimeMax = 5;

    public ShapeBuilderOffOnIntervals(IAndroidNativeWrapper helper)
        : base(helper) => Reset();

    public override void Reset()
    {
        base.Reset();
        ShapeContainer.Timings.Add(0);
    }

    public override IShapeBuilder Buzz(int duration, float scale)
    {
        for (var pairs = Math.Max(1, duration / PairTime(scale)); pairs > 0; pairs--) ShapeContainer.Timings.AddRange(OnTime(scale), OffTime(scale));
        LastScale = Clamp(scale);
        return this;
    }

    /// <summary>The timings always end with a time off, which grows.</summary>
    public override IShapeBuilder Pause(int duration)
    {
        ShapeContainer.Timings[^1] += Math.Max(duration, MinPauseDuration);
        LastScale = 0;
        return this;
    }

    public override IShapeBuilder Ramp(int duration, float startScale, float targetScale)
    {
        var (start, target) = (Clamp(startScale), Clamp(targetScale));
        if (duration < MinRampDuration) return Buzz(duration, target);

        // The ramp is slow at first, so the start weighs twice.
        var frame = (int)MathF.Ceiling((PairTime(target) + (2 * PairTime(start))) / 3f);
        var count = duration / frame;
        for (var i = 0; i < count; i++)
        {
            var way = (float)i / (count - 1);
            var scale = start + ((target - start) * Math.Min(1, way * way));
            Buzz(frame, scale);
            duration -= PairTime(scale);
        }

        return Buzz(duration, target);
    }

    static int PairTime(float scale) => OnTime(scale) + OffTime(scale);

    // In single precision: with doubles, some strengths would come out a millisecond apart.
    static int OnTime(float scale) => (int)(FrameOnTimeMin + ((FrameOnTimeMax - FrameOnTimeMin) * Clamp(scale)));

    static int OffTime(float scale) => (int)(FrameOffTimeMin + ((FrameOffTimeMax - FrameOffTimeMin) * Clamp(scale)));
}
