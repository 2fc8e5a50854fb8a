/*
 * Keeps one record per calendar day, with its attempts and whether it was passed, and a separate
 * counter for attempts made today. The constructor loads the data once from the record store;
 * queries are then answered from memory, and each change is followed by SaveData, which hands over
 * the whole data. Days are matched by date alone, so the time in an argument does not matter.
 * Look-ups create no record; only FindOrAdd does, for AddAttempt and AddPassedDay.
 */
using Engine;
using Newtonsoft.Json;

namespace Blackjack.DailyChallenges;

/// <summary>Which days the player has tried and passed. Every change is saved at once.</summary>
public sealed class DailyChallengesProgress
{
    public const string StorageKey = "DailyChallengesProgress";

    readonly IRecordStore records;
    DailyChallengesProgressData data;

    public DailyChallengesProgress(IRecordStore records)
    {
        this.records = records;
        data = records.Load<DailyChallengesProgressData>(StorageKey) ?? new();
        // Find and the counts read each entry without a null check.
        data.Days.RemoveAll(static day => day == null);
    }

    /// <summary>Started today, on whichever day's challenge.</summary>
    public int TodayAttemptsNumber => data.TodayAttempts.Date == DailyChallengeManager.Today ? data.TodayAttempts.Attempts : 0;

    public bool NotAttemptedAnyChallengeYet => data.Days.Count == 0;

    public DateTime LastCalendarOpenDate => data.LastCalendarOpenDate.Date;

    public bool DcUnlockedWasShownOnLevelUpPopup => data.DcUnlockedWasShownOnLevelUpPopup;

    /// <summary>False while a change has not reached the disk.</summary>
    public bool IsSaved => records.IsSaved(StorageKey);

    public void AddAttempt(DateTime day)
    {
        FindOrAdd(day).Attempts++;
        // The count is read from the old value before it is replaced. With 3 attempts stored for 4
        // March, the first on 5 March reads 0 and stores 1.
        data.TodayAttempts = new() { Date = DailyChallengeManager.Today, Attempts = TodayAttemptsNumber + 1 };
        SaveData();
    }

    public void AddPassedDay(DateTime day)
    {
        FindOrAdd(day).Passed = true;
        SaveData();
    }

    public bool IsDayPassed(DateTime day) => Find(day)?.Passed ?? false;

    public int GetAttemptsCount(DateTime day) => Find(day)?.Attempts ?? 0;

    public int GetPassedDays(int year, int month) => data.Days.Count(day => day.Passed && day.Date.Year == year && day.Date.Month == month);

    public int GetPassedDaysCount() => data.Days.Count(static day => day.Passed);

    public void LogCalendarLastOpenedDate()
    {
        data.LastCalendarOpenDate = RunningGame.Current.Clock.LocalNow;
        SaveData();
    }

    public void MarkDcUnlockedShownOnLevelUpPopup()
    {
        data.DcUnlockedWasShownOnLevelUpPopup = true;
        SaveData();
    }

    public void ResetProgress()
    {
        // Drops the calendar date and the level-up popup flag too, not only the days.
        data = new();
        SaveData();
    }

    public void SaveData() => records.Save(StorageKey, data);

    // The calendar calls this in every frame, so it must not allocate.
    DayData? Find(DateTime day)
    {
        foreach (var stored in data.Days)
        {
            if (stored.Date == day.Date) return stored;
        }
        return null;
    }

    /// <summary>
    /// Changes memory only, so callers must save afterwards.
    /// </summary>
    DayData FindOrAdd(DateTime day)
    {
        if (Find(day) is { } stored) return stored;
        data.Days.Add(new() { Date = day.Date });
        return data.Days[^1];
    }

    /// <summary>
    /// Ignoring nulls on reading also keeps the initial values below, so a stored null for Days
    /// still leaves an empty list.
    /// </summary>
    [JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
    sealed class DailyChallengesProgressData
    {
        public List<DayData> Days { get; set; } = [];

        public TodayAttempts TodayAttempts { get; set; } = new();

        [JsonConverter(typeof(WallClockConverter))]
        public DateTime LastCalendarOpenDate { get; set; }

        public bool DcUnlockedWasShownOnLevelUpPopup { get; set; }
    }

    sealed class DayData
    {
        [JsonConverter(typeof(WallClockConverter))]
        public DateTime Date { get; set; }

        public int Attempts { get; set; }

        public bool Passed { get; set; }
    }

    sealed class TodayAttempts
    {
        [JsonConverter(typeof(WallClockConverter))]
        public DateTime Date { get; set; }

        public int Attempts { get; set; }
    }
}
