using Tests.Bench;
using Tests.Files;
using Tests.Gallery;
using Tests.Play;
using Tests.Sdk.Ads;
using Xunit.Runner.InProc.SystemConsole;

switch (args)
{
    case ["bench"]:
        return Benchmarks.Run();
    case ["bench", "soak"]:
        return Crowd.Soak();
    case ["bench", var only]:
        return Benchmarks.Run(only);
    case [EndlessGame.Command, var folder]:
        return EndlessGame.SaveUntilKilled(folder);
    case [ModelTests.Command]:
        return ModelTests.RunOnce();
    case ["gallery", .. var options]:
        return Gallery.Show(options.ElementAtOrDefault(0), options.ElementAtOrDefault(1));
    case ["rounds", var folder]:
        return TenRounds.Show(folder);
    default:
        return await ConsoleRunner.Run(args);
}
