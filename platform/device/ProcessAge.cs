using Engine;

namespace Platform;

/// <summary>How long ago the process started, which is earlier than the game's clock did.</summary>
public static class ProcessAge
{
    public static readonly Answer<long> Milliseconds = new("process_age", "milliseconds since the program began; the true time", Ask);

    static long Ask() => (long)RunningGame.Current.Device.ProgramAge.TotalMilliseconds;
}
