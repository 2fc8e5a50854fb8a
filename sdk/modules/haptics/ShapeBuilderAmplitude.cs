namespace KestRune.HapticFeedback;

/// <summary>For vibrators whose strength can be set: a shape is a row of steps, each with its own.</summary>
public sealed class ShapeBuilderAmplitude(IAndroidNativeWrapper helper) : BaseShapeBuilder(helper)
{
    const int MinAmplitude = 1;
    const int MaxAmplitude = 255;
    const int MinDuration = 100;
    const int StepDuration = 20;

    /// <summary>A smaller change cannot be felt.</summary>
    const int AmplitudeThreshold = 4;

    public override IShapeBuilder Buzz(int duration, float scale)
    {
        AddStep(Math.Max(duration, MinDuration), AmplitudeOf(scale));
        LastScale = Clamp(scale);
        return this;
    }

    public override IShapeBuilder Pause(int duration)
    {
        AddStep(duration, 0);
        LastScale = 0;
        return this;
    }

    public override IShapeBuilder Ramp(int duration, float startScale, float targetScale)
    {
        var (start, target) = (Clamp(startScale), Clamp(targetScale));
        var (steps, rest) = Math.DivRem(Math.Max(duration, MinDuration), StepDuration);
        for (var i = 1; i < steps; i++) AddStep(StepDuration, AmplitudeOf(start + ((target - start) * i / (steps - 1))), AmplitudeThreshold);
        AddStep(StepDuration + rest, AmplitudeOf(target), mergeBelow: 1);
        LastScale = target;
        return this;
    }

    /// <param name="mergeBelow">A step that differs from the last one by less only lengthens it.</param>
    void AddStep(int duration, int amplitude, int mergeBelow = 0)
    {
        if (ShapeContainer.Amplitudes is [.., var last] && Math.Abs(amplitude - last) < mergeBelow)
        {
            ShapeContainer.Timings[^1] += duration;
            return;
        }

        ShapeContainer.Timings.Add(duration);
        ShapeContainer.Amplitudes.Add(amplitude);
    }

    // In single precision: with doubles, 0.4 would be 103.
    static int AmplitudeOf(float scale) => Math.Max(MinAmplitude, (int)MathF.Ceiling(MaxAmplitude * Clamp(scale)));
}
