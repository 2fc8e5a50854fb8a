using Engine;

namespace Platform;

/// <summary>The time since the process started. It includes the time before the game's clock began to run.</summary>
public static class ProcessAge
{
    public static readonly Answer<long> Milliseconds = new("process_age", "milliseconds since the program began; the true time", Ask);

    static long Ask() => (long)RunningGame.Current.Device.ProgramAge.TotalMilliseconds;
}
