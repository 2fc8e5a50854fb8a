using Tests.Bench;
using Tests.Files;
using Tests.Gallery;
using Xunit.Runner.InProc.SystemConsole;

switch (args)
{
    case ["bench"]:
        return Benchmarks.Run();
    case [EndlessSaver.Command, var target]:
        return EndlessSaver.SaveUntilKilled(target);
    case ["gallery", .. var folder]:
        return Gallery.Show(folder.FirstOrDefault());
    default:
        return await ConsoleRunner.Run(args);
}
