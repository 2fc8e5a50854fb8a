/*
 * Decides whether a device is low-end, first by its system version and then by a score of its
 * hardware. An old system is enough by itself; otherwise two of three weak points are needed among
 * screen, memory and processor cores.
 */
using System.Globalization;
using Engine;
using Platform;

namespace Kestrune.Telemetry.Helpers;

/// <summary>Recognises machines that are too weak to be burdened with measuring.</summary>
public static class LowEndDeviceHelper
{
    /// <summary>
    /// The score runs from 0 to 3, so one weak point alone does not make a device low-end.
    /// </summary>
    const int LowEndDeviceScoreThreshold = 2;
    const int LowEndCpuCoresThreshold = 4;
    const int LowEndRamThresholdMb = 2048;
    const int LowEndScreenWidth = 720;
    const int LowEndScreenHeight = 1280;
    const int NewestLowEndSystem = 12;

    /// <summary>
    /// The shift turns bytes into mebibytes: 2147483648 becomes 2048, which is just not below the
    /// limit. AvailableRam is filled from the machine's total memory, not from what is free.
    /// </summary>
    static readonly PerGame<Facts> facts = new(static () => new Facts(
        (int)RunningGame.Current.Screen.Size.X,
        (int)RunningGame.Current.Screen.Size.Y,
        Probe.Ask("MemoryHelper", static () => MachineMemory.Total.Value, -1) >> 20,
        Processor.Cores.Value));

    public static bool IsThisALowEndDevice()
    {
        // The version is the third word of the description. The invariant culture reads 12.1 with
        // a dot in any language, and that is above 12, so the hardware decides. It also decides
        // when there are fewer than three words or the third is no number.
        if (SystemVersion.Description.Split(' ') is [_, _, var third, ..]
            && float.TryParse(third, CultureInfo.InvariantCulture, out var version) && version <= NewestLowEndSystem)
        {
            LoggerHelper.Log("Device detected as Low-End based on Operating System.");
            return true;
        }

        if (Score(facts.Value) < LowEndDeviceScoreThreshold) return false;
        LoggerHelper.Log("Device detected as Low-End based on hardware specs.");
        return true;
    }

    /// <summary>
    /// A screen earns one point even if both sides are short: 1080 by 1200 scores 1, 720 by 1280
    /// scores 0.
    /// </summary>
    static int Score(Facts device) =>
        Point(
            device.ScreenWidth < LowEndScreenWidth || device.ScreenHeight < LowEndScreenHeight,
            $"screen size. height: {device.ScreenHeight} < {LowEndScreenHeight} || width: {device.ScreenWidth} < {LowEndScreenWidth}")
        + Point(device.AvailableRam < LowEndRamThresholdMb, $"available ram. ram: {device.AvailableRam} < {LowEndRamThresholdMb}")
        + Point(device.CPUCores < LowEndCpuCoresThreshold, $"cpu Cores. cores: {device.CPUCores} < {LowEndCpuCoresThreshold}");

    static int Point(bool weak, string reason)
    {
        if (weak) LoggerHelper.LogVerbose($"Device set as Low-End candidate based on {reason}");
        return weak ? 1 : 0;
    }

    sealed record Facts(int ScreenWidth, int ScreenHeight, long AvailableRam, int CPUCores);
}
