/*
 * Plays the journey in one process, then starts the game itself on the same folder and checks that
 * nothing was lost or changed. Between the two runs the test reads the saved records, the event
 * log and the settings, because the second run works on the same files. Both runs must end with
 * code 0 and without a word.
 */
using Backend;
using Kestrune.Platform.Extra;
using Newtonsoft.Json.Linq;
using Xunit;

namespace Tests.Window;

public sealed class JourneyTests : IDisposable
{
    /// <summary>
    /// Events that the log has to contain after the journey; others may be there too, and neither
    /// order nor number matters.
    /// </summary>
    static readonly string[] Stations =
    [
        "App_First_Open", "Game_End", "Level_Up", "Ad_Impression_Rewarded", "Settings_Open", "Store_Product_Purchase_Success",
        "daily_challenge_won", "Quest_Complete", "PushNotification_Opened",
    ];

    /// <summary>A minus sign, a date, a decimal comma or a letter as the journey's country has them. Servers would not understand them.</summary>
    const string WrittenAbroad = """[\u2212\u0130\u0131]|1404[-./]\d|\d[-./]1404|"\d+,\d+["]""";

    readonly string folder = Directory.CreateTempSubdirectory("journey-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_newcomer_goes_through_the_whole_game_and_finds_everything_again_at_the_next_start()
    {
        RunWithoutComplaint(WindowedRun.Tests, Journey.Command, folder);
        var (player, challenges) = (Saved("PlayerData"), Saved("DailyChallengesProgress"));
        Assert.Superset(Stations.ToHashSet(), Events());
        // Dates and numbers must not follow the culture that the journey sets: "1404-07" or a
        // quoted "1,5" in either file fails the test.
        Assert.All([EventsLog.FileName, "settings.json"], file => Assert.DoesNotMatch(WrittenAbroad, File.ReadAllText(Path.Combine(folder, file))));

        // This time it is the program itself, on the real clock, with its server behind a port.
        var script = Path.Combine(folder, "script");
        // The chip is put down and cleared again, so the whole balance must be back. The German
        // title shows that the language chosen in the journey was kept.
        File.WriteAllText(script, $"""
            tap Chip_25
            tap Clear
            expect Credits {Journey.Chips.GetDelimiterFormattedNumber()}
            tap Settings
            tap Languages
            expect Title Sprache
            """);
        RunWithoutComplaint(WindowedRun.Game, "--data", folder, "--script", script);
        Assert.Equal((5, "Library"), ((int)player["Level"]!, (string?)player["LastPlayedTableId"]));
        // Compared by content, since two JSON objects parsed separately are not equal by
        // themselves.
        Assert.Equal(player, Saved("PlayerData"), JToken.EqualityComparer);
        Assert.Equal(challenges, Saved("DailyChallengesProgress"), JToken.EqualityComparer);
    }

    static void RunWithoutComplaint(params string[] command)
    {
        var (code, said) = WindowedRun.Of(command);
        Assert.True(code == 0 && said == "", $"It ended with {code} and said: {said}");
    }

    /// <summary>
    /// Only the "value" inside the record's file is returned. A record that was never saved makes
    /// the read throw, which fails the test too.
    /// </summary>
    JToken Saved(string record) => JObject.Parse(File.ReadAllText(Path.Combine(folder, "data", "SimpleStorage", record + ".json")))["value"]!;

    /// <summary>
    /// Each line of the log is a JSON object of its own, and the set folds repeated names into one.
    /// </summary>
    HashSet<string> Events() =>
        [.. File.ReadLines(Path.Combine(folder, EventsLog.FileName)).Select(static line => (string)JObject.Parse(line)["name"]!)];
}
