/*
 * Parses two chart texts into dictionaries from keys such as "Hard.16.10" to plays, merges them
 * and writes the result as JSON. The chart for a dealer who stands on soft 17 supplies the plain
 * keys. The other chart adds only its differences, under a prefix. Both texts must be set before
 * Generate is called, or it logs an error and writes nothing.
 */
using Blackjack;
using Newtonsoft.Json;

/// <summary>Turns two charts, one for each way in which the dealer plays a soft 17, into the table that the game reads.</summary>
public sealed class HintDataCreator
{
    static readonly string[] dealerScores = ["2", "3", "4", "5", "6", "7", "8", "9", "10", "A"];

    readonly Action<string> logError;

    public HintDataCreator(string dataFolder, Action<string> logError)
    {
        ResultFile = Path.Combine(dataFolder, "Blackjack", "Resources", BlackjackBasicStrategy.DataFileName);
        this.logError = logError;
    }

    public string? StandSoft17 { get; init; }

    public string? HitSoft17 { get; init; }

    public string ResultFile { get; }

    public void Generate()
    {
        if (StandSoft17 == null || HitSoft17 == null)
        {
            logError("[BJ-SYSTEM] Some text assets are not assigned. Check this and try again.");
            return;
        }

        var result = GenerateData(StandSoft17);
        foreach (var (key, play) in GenerateData(HitSoft17))
        {
            // If "Soft.18.2" is Stand in one chart and DoubleOrStand in the other, the plain key
            // keeps Stand and "hit17.Soft.18.2" gets the other play. Without such a twin, the
            // plain key holds for both rules.
            if (result.TryGetValue(key, out var other) && other != play) result["hit17." + key] = play;
        }

        Directory.CreateDirectory(Path.GetDirectoryName(ResultFile)!);
        File.WriteAllText(ResultFile, JsonConvert.SerializeObject(result));
    }

    public static Dictionary<string, StrategyResult> GenerateData(string chart)
    {
        var data = new Dictionary<string, StrategyResult>();
        var type = HandScoreType.Hard;

        // A chart may have been saved on any system.
        foreach (var line in chart.Replace(" ", "").Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            // Titles and headings must be skipped here, or they would reach AddRow as if they were
            // rows.
            if (line.StartsWith("///", StringComparison.Ordinal)) continue;

            // A section line sets the type for the rows below it, up to the next one.
            if (line.StartsWith("//hard", StringComparison.Ordinal)) type = HandScoreType.Hard;
            else if (line.StartsWith("//soft", StringComparison.Ordinal)) type = HandScoreType.Soft;
            else if (line.StartsWith("//split", StringComparison.Ordinal)) type = HandScoreType.Split;
            else AddRow(data, type, line);
        }

        return data;
    }

    static void AddRow(Dictionary<string, StrategyResult> data, HandScoreType type, string row)
    {
        var parts = row.Split(':');
        var cells = parts[1].Split('|', StringSplitOptions.RemoveEmptyEntries);
        // The row "16:s|s|h" gives Hard.16.2, Hard.16.3 and Hard.16.4 under a hard heading. A hand
        // listed twice in one section makes Add throw, and so does an eleventh cell, for want of a
        // dealer score.
        for (var i = 0; i < cells.Length; i++) data.Add($"{type}.{parts[0]}.{dealerScores[i]}", Play(cells[i]));
    }

    /// <summary>
    /// Must match the codes that Chart.Code writes; the case of the letters counts.
    /// </summary>
    static StrategyResult Play(string code) => code switch
    {
        "h" => StrategyResult.Hit,
        "s" => StrategyResult.Stand,
        "Dh" => StrategyResult.DoubleOrHit,
        "Ds" => StrategyResult.DoubleOrStand,
        "P" => StrategyResult.Split,
        "Ph" => StrategyResult.SplitIfDoubleAllowedThenOrHit,
        _ => StrategyResult.Unknown,
    };
}
