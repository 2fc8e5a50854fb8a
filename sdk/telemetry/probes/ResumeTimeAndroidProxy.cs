using Platform;

namespace Kestrune.Telemetry.Helpers;

/// <summary>Holds the system's watch for returns, while it is switched on.</summary>
public sealed class ResumeTimeAndroidProxy
{
    ResumeWatch? resumeTimeObject;

    public void SetEnabled(bool enable)
    {
        if (enable) resumeTimeObject ??= new ResumeWatch();
        resumeTimeObject?.SetEnabled(enable);
        if (!enable) resumeTimeObject = null;
    }

    public int GetMillisecondsSinceResumeAttempt() =>
        Probe.Ask("ResumeTime", () => resumeTimeObject?.GetTimeSinceActivityStarted() ?? -1, -1);
}
