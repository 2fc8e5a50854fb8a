namespace Kestrune.Telemetry.Helpers;

/// <summary>Milliseconds since the player came back to the game; -1 while it is switched off.</summary>
public sealed class ResumeTimeHelper
{
    readonly ResumeTimeAndroidProxy proxy = new();

    public void SetEnabled(bool enable) => proxy.SetEnabled(enable);

    public int GetMillisecondsSinceResumeAttempt() => proxy.GetMillisecondsSinceResumeAttempt();
}
