using Engine;

namespace Tests.Bench;

/// <summary>How much of one core the program takes while its table waits for a bet.</summary>
public sealed class IdleBenchmark : IBenchmark
{
    static readonly TimeSpan Look = TimeSpan.FromSeconds(5);

    public IEnumerable<Figure> Measure()
    {
        // A virtual display has no window manager that could minimise a window, so the script hides it. The game treats both alike.
        using var program = new StartedProgram(["resize 1280x720", "wait 36", "pause 60"]);
        yield return new("idle_processor_share", ShareFrom(program, second: 25), "%");
        using (new WindowHost("In front", new(1600, 1000))) yield return new("idle_processor_share_behind", ShareFrom(program, second: 31), "%");
        yield return new("idle_processor_share_minimised", ShareFrom(program, second: 44), "%");
    }

    static double ShareFrom(StartedProgram program, int second)
    {
        Wait(TimeSpan.FromSeconds(Math.Max(0, second - program.Age.TotalSeconds)));
        var before = program.Process.TotalProcessorTime;
        Wait(Look);
        return 100 * ((program.Process.TotalProcessorTime - before) / Look);

        void Wait(TimeSpan time)
        {
            if (program.Ends(within: time)) throw new InvalidOperationException("The game ended too early.");
            program.Process.Refresh();
        }
    }
}
