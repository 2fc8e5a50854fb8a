/*
 * Runs the job that the arguments name, or the test runner where no pattern fits, and returns the
 * result as the exit code. Patterns are tried from top to bottom and also fix the number of
 * arguments, so a command with a missing folder or file ends up at the test runner.
 */
using System.Globalization;
using Tests.App;
using Tests.Bench;
using Tests.Files;
using Tests.Gallery;
using Tests.Play;
using Tests.Sdk.Ads;
using Tests.Window;
using Xunit.Runner.InProc.SystemConsole;

switch (args)
{
    case ["bench"]:
        return Benchmarks.Run();
    // This and the next pattern stand before the one for a single benchmark, which would otherwise
    // take the word "soak" or "slips" for a benchmark's name.
    case ["bench", "soak", .. var sizes]:
        return Crowd.Soak(players: Size(0) ?? 60, days: Size(1) ?? 42, first: Size(2) ?? 1);

        // Sizes go by place: "bench soak 10" means 10 players with the default 42 days and first
        // 1.
        int? Size(int place) => place < sizes.Length ? int.Parse(sizes[place], CultureInfo.InvariantCulture) : null;
    case ["bench", "slips", .. var path]:
        return SlipTrial.PlayAll(path.FirstOrDefault(""));
    case ["bench", var only]:
        return Benchmarks.Run(only);
    case [EndlessGame.Command, var folder]:
        return EndlessGame.SaveUntilKilled(folder);
    case [EndedGameTests.Command]:
        return EndedGameTests.PlayInTurn();
    case [ModelTests.Command]:
        return ModelTests.RunOnce();
    case [CameraSnapshotTests.Command, var file]:
        return CameraSnapshotTests.TakeSnapshots(file);
    case [SmoothEdgesTests.Command, var file]:
        return SmoothEdgesTests.Draw(file);
    case [Journey.Command, var folder]:
        return Journey.Play(folder);
    case ["gallery", .. var options]:
        return Gallery.Show(options.ElementAtOrDefault(0), options.ElementAtOrDefault(1));
    case ["rounds", var folder]:
        return TenRounds.Show(folder);
    default:
        // Tests write numbers and dates as code does, whatever this machine's country. The journey doesn't: it is at home in a hard one.
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        return await ConsoleRunner.Run(args);
}
