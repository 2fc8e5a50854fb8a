namespace KestRune.HapticFeedback;

/// <summary>A vibration as the device takes it. Without amplitudes, the timings are a delay and then on and off by turns.</summary>
public sealed class AndroidShapeContainer
{
    /// <summary>In milliseconds.</summary>
    public List<long> Timings { get; } = [];

    /// <summary>From 0 to 255, one for each timing.</summary>
    public List<int> Amplitudes { get; } = [];

    public void Reset()
    {
        Timings.Clear();
        Amplitudes.Clear();
    }
}
