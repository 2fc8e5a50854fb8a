/*
 * Command line for the tools that make and check the game's packaged data and sample ads. The
 * first argument picks the job and the rest are its folders or files; the work is done by the
 * classes called here. A job returns 0, and arguments that fit no pattern print the help to the
 * error output and return 1.
 */
using System.Globalization;

switch (args)
{
    case ["strategy", var resources]:
        StrategyFiles.Write(resources);
        return 0;
    case ["edge", var resources]:
        foreach (var rules in TableRules.All)
        {
            var calculator = new StrategyCalculator(rules);
            // The prediction comes from a chart worked out afresh from the rules, whereas Play
            // gets the resource folder. A gap between the two numbers can therefore also mean that
            // the charts there are out of date.
            var predicted = calculator.HouseEdge(calculator.BestChart());
            var played = HouseEdge.Play(resources, rules, rounds: 10_000_000, tables: 10);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{rules}: predicted {predicted:P3}, played {played:P3}"));
        }

        return 0;
    case ["balance", var resources]:
        Balance.Print(resources);
        return 0;
    // The month needs four and two digits: "2030-02" gives the first of February, while "2030-2"
    // fits no case and ends in the help.
    case ["challenges", var resources, var month]
        when DateTime.TryParseExact(month, "yyyy-MM", CultureInfo.InvariantCulture, DateTimeStyles.None, out var first):
        ChallengeFiles.Write(resources, first);
        return 0;
    case ["clip", var resources, var file]:
        File.WriteAllBytes(file, new SampleArt(resources).Film());
        return 0;
    case ["pictures", var resources, var folder]:
        new SampleArt(resources).WritePictures(folder);
        return 0;
    case ["models", var folder]:
        SampleModels.Write(folder);
        return 0;
    default:
        Console.Error.WriteLine("""
            strategy FOLDER    works out the strategy charts and writes them into the folder of packaged files
            edge FOLDER        plays ten million rounds by the charts and compares with what the charts promise
            balance FOLDER     follows new players through half a year of play
            clip FOLDER FILE   paints the sample film of the house's own ads
            models TARGET      writes a sample bundle for each of the ads' two models into that folder
            pictures FOLDER TARGET
                               paints the pictures of the sample creatives into that folder
            challenges FOLDER YYYY-MM
                               draws the daily challenges from that month on and writes them into the folder
            """);
        return 1;
}
