using Engine;
using KestRune;
using Kestrune.Logging;

namespace Blackjack;

/// <summary>
/// Downloads an allocation and drops the quests that cannot be played. An allocation is saved and read again at every launch, so a fault in
/// it would otherwise stay for good.
/// </summary>
static class AllocationIntake
{
    const int MostQuests = 100;
    const int LongestUuid = 100;
    const string LastAddressSetting = "Blackjack_QuestsAddress";

    static readonly long LatestTime = new DateTimeOffset(9999, 1, 1, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();

    /// <summary>Null when the file cannot be fetched or is invalid.</summary>
    public static async Task<QuestAllocation?> Download(string url)
    {
        // The downloader would accept a local path, and the server must not be able to name the player's files.
        if (!WebAddress.IsOne(url))
        {
            Log.Error($"[BJ-QUESTS] The quests are not fetched from \"{url}\": the server has to name a web address.");
            return null;
        }

        // No round counts for the day's quests until the file is there.
        var path = await FileDownloader.Instance.DownloadFile(url);
        for (var retries = 0; path == null && retries < 3; retries++)
        {
            await SDKCore.RetryCooldown(retries * 10, maxCooldown: 15);
            path = await FileDownloader.Instance.DownloadFile(url);
        }

        if (string.IsNullOrEmpty(path)) return null;
        DiscardTheFileBefore(url);
        if (JSON.DeserializeFromFile<QuestAllocation?>(path, null) is { } allocation) return Checked(allocation);

        // Left in the cache, it would be the answer to every later try.
        FileDownloader.Instance.Discard(path);
        return null;
    }

    /// <summary>The allocation without its faulty quests; null when it is faulty as a whole.</summary>
    public static QuestAllocation? Checked(QuestAllocation? allocation)
    {
        if (allocation == null) return null;
        if (FaultOf(allocation) is { } fault)
        {
            Log.Error($"[BJ-QUESTS] An allocation is left out: {fault}.");
            return null;
        }

        // The ids become file names, and some file systems ignore case.
        var taken = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        allocation.QuestConfigs = [.. allocation.QuestConfigs.Where(IsSound)];
        return allocation;

        bool IsSound(QuestConfig quest, int place)
        {
            var fault = FaultOf(quest) ?? (taken.Add(quest.Uuid) ? null : "another one has its \"uuid\"");
            if (fault != null) Log.Error($"[BJ-QUESTS] Quest {place + 1} of an allocation is left out: {fault}.");
            return fault == null;
        }
    }

    /// <summary>Each allocation has an address of its own, so the cache would otherwise gain a file every day.</summary>
    static void DiscardTheFileBefore(string url)
    {
        var settings = RunningGame.Current.Settings;
        var before = settings.GetText(LastAddressSetting);
        if (before == url) return;
        if (!string.IsNullOrEmpty(before)) FileDownloader.Instance.Discard(FileDownloader.Instance.LocalFilenameForUrl(before));
        settings.SetText(LastAddressSetting, url);
    }

    static string? FaultOf(QuestAllocation allocation)
    {
        if (allocation.StartsAt < 0 || allocation.StartsAt > allocation.EndsAt || allocation.EndsAt > LatestTime)
        {
            return "\"starts_at\" and \"ends_at\" have to be seconds since 1970, in this order";
        }

        return allocation.QuestConfigs.Count > MostQuests ? $"it may have {MostQuests} quests at most" : null;
    }

    static string? FaultOf(QuestConfig quest)
    {
        if (!FitsFileName(quest.Uuid)) return $"its \"uuid\" has to be 1 to {LongestUuid} letters, digits, \"-\" or \"_\"";
        if (!QuestFactory.Supports(quest.QuestType)) return $"this version knows no \"mission_type\" \"{quest.QuestType}\"";
        if (quest.TargetValue < 1) return "its \"target_value\" has to be 1 or more";
        if (quest.CoinAmounts.Any(static coins => coins is < 0 or > BlackjackConfig.MostChips))
        {
            return $"a reward has to be 0 to {BlackjackConfig.MostChips} coins";
        }

        return QuestFactory.ParameterOf(quest.QuestType) is { } name && quest.Parameter(name) < 1
            ? $"its parameter \"{name}\" has to be a whole number of 1 or more"
            : null;
    }

    static bool FitsFileName(string uuid) =>
        uuid.Length is > 0 and <= LongestUuid && uuid.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '-' or '_');
}
