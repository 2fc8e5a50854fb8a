namespace Blackjack.DailyChallenges;

/// <summary>At which day the calendar opens, and which one was just won: the minimum date for none.</summary>
public sealed record DailyChallengesCalendarScreenIntent(
    DailyChallengeManager DailyChallengeManager, DateTime SelectedDate, DateTime FreshlyPassedDay);
