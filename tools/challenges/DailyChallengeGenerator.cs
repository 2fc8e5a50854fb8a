using KestRune;

namespace Blackjack.DailyChallenges;

/// <summary>Draws a bank of challenges, without the hands on which strategy charts disagree, and gives each date one of them.</summary>
public sealed class DailyChallengeGenerator
{
    public int numberOfChallengesToGenerate = 365;
    public int numberOfRoundsPerDay = 5;
    public DateTime startDate = new(2020, 1, 1);

    /// <summary>With more days than challenges the map goes through the bank again.</summary>
    public int? numberOfDays;

    public HandIssue[] hardIssues = [new(Rank.Ace, 11), new(Rank.Two, 9)];
    public HandIssue[] softIssues = [new(Rank.Two, 18), new(Rank.Four, 14), new(Rank.Six, 19)];
    public HandIssue[] splitIssues = [new(Rank.Two, 12), new(Rank.Seven, 12), new(Rank.Eight, 14)];

    /// <returns>The file that was written.</returns>
    public string Generate(string dataFolder)
    {
        var data = new DailyChallengesData();
        for (var id = 0; id < numberOfChallengesToGenerate; id++)
        {
            data.Days.Add(new() { Id = id, Rounds = [.. Enumerable.Range(0, numberOfRoundsPerDay).Select(_ => GenerateRound())] });
        }
        for (var day = 0; day < (numberOfDays ?? numberOfChallengesToGenerate); day++)
        {
            data.Map.Add(new() { id = day % numberOfChallengesToGenerate, dateKey = DailyChallengesData.KeyOf(startDate.AddDays(day)) });
        }

        var folder = Directory.CreateDirectory(Path.Combine(dataFolder, "Blackjack", "Temp")).FullName;
        var file = Path.Combine(folder, DailyChallengesData.FileName + ".txt");
        File.WriteAllText(file, JSON.Serialize(data, pretty: false));
        return file;
    }

    public bool ValidateRound(Card dealerCard, Card playerCard01, Card playerCard02)
    {
        var hand = new Hand(0);
        foreach (var card in (Card[])[playerCard01, playerCard02])
        {
            card.FlipUp();
            hand.AddCard(card);
        }

        return !hand.IsNaturalBlackjack
            && !hardIssues.Concat(splitIssues).Contains(new(dealerCard.Rank, hand.HardScore))
            && !(hand.IsSoft && softIssues.Contains(new(dealerCard.Rank, hand.Score)));
    }

    DailyChallengeRoundData GenerateRound()
    {
        while (true)
        {
            Card dealer = new(), first = new(), second = new();
            if (!ValidateRound(dealer, first, second)) continue;
            return new(dealer.GetOneLetterShortName(), [first.GetOneLetterShortName(), second.GetOneLetterShortName()]);
        }
    }

    /// <summary>An open card of the dealer and a total of the player that no round may have together.</summary>
    public record struct HandIssue(Rank DealerCard, int PlayerScore);
}
