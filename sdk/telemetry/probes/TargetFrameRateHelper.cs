/*
 * Works out the frame rate that the target and the screen's refresh rate allow together. Both are
 * first replaced by 30 where they say nothing usable, then the highest divisor of the refresh rate
 * that does not exceed the target is taken.
 */
using Engine;
using Platform;

namespace Kestrune.Telemetry.Helpers;

/// <summary>The frame rate that the game can reach: each frame stays for a whole number of the screen's refreshes.</summary>
public static class TargetFrameRateHelper
{
    const int DefaultMobileTargetFrameRate = 30;

    public static int GetActualTargetFrameRate()
    {
        var (target, refresh) = (RunningGame.Current.Screen.TargetFrameRate, ScreenRefresh.Rate.Value);
        LoggerHelper.LogVerbose($"TargetFrameRateHelper: AppTargetFrameRate: {target}, screenRefreshRate: {refresh}");
        return GetActualTargetFrameRate(target, (int)refresh);
    }

    public static int GetActualTargetFrameRate(int appTargetFrameRate, int screenRefreshRate)
    {
        var target = appTargetFrameRate == ScreenFacts.NoTarget ? DefaultMobileTargetFrameRate : appTargetFrameRate;
        // Zero is divisible by every rate and would let any target through, so a rate below 1 is
        // replaced.
        var refresh = screenRefreshRate < 1 ? DefaultMobileTargetFrameRate : screenRefreshRate;
        var actual = GetNearestDivisibleFrameRate(target, refresh);
        LoggerHelper.LogVerbose(
            $"ActualTargetFramerate: {actual}, adjustedTargetFrameRate: {target}, adjustedScreenRefreshRate: {refresh}");
        return actual;
    }

    public static int GetNearestDivisibleFrameRate(int targetFrameRate, int screenRefreshRate)
    {
        // A target of 60 on a 144 Hz screen counts down to 48, which is three refreshes a frame.
        // Since 1 divides everything, the loop falls through only for a target below 1.
        for (var rate = targetFrameRate; rate >= 1; rate--)
        {
            if (screenRefreshRate % rate == 0) return rate;
        }

        return DefaultMobileTargetFrameRate;
    }
}
