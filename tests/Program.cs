using Tests.Bench;
using Tests.Files;
using Tests.Gallery;
using Xunit.Runner.InProc.SystemConsole;

switch (args)
{
    case ["bench"]:
        return Benchmarks.Run();
    case [EndlessGame.Command, var folder]:
        return EndlessGame.SaveUntilKilled(folder);
    case ["gallery", .. var options]:
        return Gallery.Show(options.ElementAtOrDefault(0), options.ElementAtOrDefault(1));
    default:
        return await ConsoleRunner.Run(args);
}
