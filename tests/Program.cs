using Tests.Bench;
using Tests.Files;
using Xunit.Runner.InProc.SystemConsole;

switch (args)
{
    case ["bench"]:
        return Benchmarks.Run();
    case [EndlessSaver.Command, var target]:
        return EndlessSaver.SaveUntilKilled(target);
    default:
        return await ConsoleRunner.Run(args);
}
