using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>The colours of the calendar's numbers.</summary>
public sealed record CalendarColorSettings(Color InactiveDayColor, Color ActiveDayColor, Color TodayDayColor);
