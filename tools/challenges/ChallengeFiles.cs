using Blackjack.DailyChallenges;
using Engine;

/// <summary>Writes the packaged bank of daily challenges: two years of different ones, on a map of ten and a half years.</summary>
public static class ChallengeFiles
{
    const int Challenges = 731;
    const int Months = 126;

    public static void Write(string resources, DateTime firstMonth)
    {
        // The game's fixed seed draws the same bank again, so that no day changes under a player who has tried it.
        using var game = HeadlessGame.Start();
        var generator = new DailyChallengeGenerator
        {
            numberOfChallengesToGenerate = Challenges,
            startDate = firstMonth,
            numberOfDays = (firstMonth.AddMonths(Months) - firstMonth).Days,
        };
        var folder = Directory.CreateTempSubdirectory("challenges-").FullName;
        File.Move(generator.Generate(folder), Path.Combine(resources, DailyChallengesData.FileName + ".json"), overwrite: true);
        Directory.Delete(folder, recursive: true);
    }
}
