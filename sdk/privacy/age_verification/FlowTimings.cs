namespace Kestrune.AgeVerification;

/// <summary>How one evaluation went: the milliseconds of each step, 0 for one that did not run, and the ways that it took.</summary>
public sealed class FlowTimings(int flowSessionIndex)
{
    readonly Lap appTail = Lap.Start();
    int? stoppedAt;

    public int AppTailMs => stoppedAt ?? (int)appTail.Milliseconds;

    public long JurisdictionMs { get; set; }

    public long EligibilityMs { get; set; }

    public long GateMs { get; set; }

    public long AgeMs { get; set; }

    public int FlowSessionIndex { get; } = flowSessionIndex;

    public bool NativeUsed { get; set; }

    /// <summary>The system could have asked the gate for the game, and did not.</summary>
    public bool Degraded { get; set; }

    public bool EligibilityTimedOut { get; set; }

    public bool EligibilitySkipped { get; set; }

    public string FlowStages { get; set; } = "";

    public void StopAppTail() => stoppedAt = AppTailMs;
}
