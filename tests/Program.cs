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
    case ["gallery", .. var folder]:
        return Gallery.Show(folder.FirstOrDefault());
    default:
        return await ConsoleRunner.Run(args);
}
