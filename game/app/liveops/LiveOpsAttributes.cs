/*
 * Keeps a history of the last thirty days in the game's records and derives attributes from it,
 * next to plain ones such as level and bankroll. Init loads the history, sends each value once and
 * subscribes to the events that send it again; it must run once, and before HandPlayed, which
 * writes the history back. Every attribute passes through Send, which remembers it for a later
 * change of account. The history is shifted to the current day before it is read or changed.
 */
using Engine;
using KestRune;
using KestRune.GameServer;
using Kestrune.AgeVerification;

namespace Blackjack;

/// <summary>Sends the live-ops server the attributes by which it chooses offers: how far the player has come, and how much they play.</summary>
public sealed class LiveOpsAttributes
{
    public const string LiveOpsAppInstallSentKey = "KRN_LiveOps_AppInstall_Sent";
    public const string AgeVerificationFullPayloadSentKey = "KRN_AV_FullPayload_Sent";
    public const string StatsDateTimeKey = "KRN_LiveOps_Stats_DateTime";
    public const string LastSessionDateTimeKey = "KRN_LiveOps_LastSession_DateTime";

    const string HistoryKey = "liveops_stats";

    // Kept to be sent again: the client drops pending attributes when the account changes, but they hold for the new one too.
    readonly Dictionary<string, object?> current = [];
    LiveOpsAttributesData data = new();
    bool init;
    string? account;
    /// <summary>
    /// Time since the start of the game at the last counted return. While it is null the comparison
    /// in SetSessionAttributes is false, so the first return counts.
    /// </summary>
    TimeSpan? lastReturn;

    static BlackjackLiveOps LiveOps => BlackjackApplication.Instance.LiveOps;

    static PlayerProfile PlayerProfile => BlackjackApplication.Instance.PlayerProfile;

    static GameClock Clock => RunningGame.Current.Clock;

    static bool LiveOpsAppInstallSent
    {
        get => StoredSettingsEx.GetBool(LiveOpsAppInstallSentKey, defaultValue: false);
        set => StoredSettingsEx.SetBool(LiveOpsAppInstallSentKey, value);
    }

    /// <summary>The day that the history begins with.</summary>
    static DateTime StatsDateTime
    {
        get => StoredSettingsEx.GetDateTime(StatsDateTimeKey, default);
        set => StoredSettingsEx.SetDateTime(StatsDateTimeKey, value);
    }

    static DateTime LastSessionDateTime
    {
        // Without a stored time the last session is now, so a first launch reports 0 days.
        get => StoredSettingsEx.GetDateTime(LastSessionDateTimeKey, Clock.UtcNow);
        set => StoredSettingsEx.SetDateTime(LastSessionDateTimeKey, value);
    }

    public void Init()
    {
        init = true;
        // This comes before all sending, because the session and hand attributes change and save
        // the history.
        LoadData();
        PlayerProfile.LevelUp += _ => SetPlayLevelAttribute();
        SetPlayLevelAttribute();
        PlayerProfile.CreditUpdated += SetChipCountAttribute;
        SetChipCountAttribute();
        SDK.Analytics.SessionStarted += SetSessionAttributes;
        SetSessionAttributes();
        SDK.GameServer.RegisterInitCallHandler(SetLiveOpsGSAttributes);
        SetAdsDisabledAttribute();
        SetHandsPlayedAttribute(increment: false);
        SendAppInstallOnce();
        SendAgeVerificationFullPayloadOnce().Forget();
    }

    /// <summary>
    /// Brings the day counts up to date when the date may have changed while the game ran. Before
    /// Init it does nothing, as no history is loaded yet.
    /// </summary>
    public void ForceUpdateDateRelatedAttributes()
    {
        if (!init) return;
        SetSessionAttributes();
        SetHandsPlayedAttribute(increment: false);
    }

    public void HandPlayed() => SetHandsPlayedAttribute(increment: true);

    public void SetAdsDisabledAttribute() => Send("ads_disabled", PlayerProfile.AdsDisabled);

    public void SetPlayLevelAttribute() => Send("current_level", PlayerProfile.Level);

    static void SendAppInstallOnce()
    {
        if (LiveOpsAppInstallSent) return;
        LiveOps.Trigger("app_install", new() { ["ts"] = (int)(long)(SDK.Stats.InstallDate - DateTime.UnixEpoch).TotalSeconds });
        // Set only after the trigger has been handed over, so an exception there leaves the event
        // to the next start.
        LiveOpsAppInstallSent = true;
    }

    /// <summary>
    /// An attribute set on LiveOps directly would be missing from the dictionary, and so would not
    /// be sent again after a change of account.
    /// </summary>
    void Send(string key, object? value)
    {
        current[key] = value;
        LiveOps.SetAttribute(key, value);
    }

    void SetChipCountAttribute() => Send("bankroll", PlayerProfile.Credit);

    void SetSessionAttributes()
    {
        // Slot 0 has to stand for today before it is marked; otherwise the mark would land on the
        // last day played.
        ShiftDaysIfNeeded();
        data.DaysPlay[0] = true;
        SaveData();
        foreach (var days in new[] { 5, 10, 30 }) Send($"days_played_in_last_{days}_days", data.DaysPlay.Take(days).Count(played => played));

        // One return to the game is reported twice, as a resume and as a new session. The second report is ignored.
        if (Clock.SinceStart - lastReturn < TimeSpan.FromSeconds(1)) return;
        lastReturn = Clock.SinceStart;
        // Whole days of 24 hours, rounded down: 47 hours give 1. A clock that was set back gives 0
        // instead of a negative number. The stored time is replaced only afterwards, as it is the
        // start of this interval.
        Send("days_from_last_session", Math.Max(0, (Clock.UtcNow - LastSessionDateTime).Days));
        LastSessionDateTime = Clock.UtcNow;
    }

    void SetHandsPlayedAttribute(bool increment)
    {
        ShiftDaysIfNeeded();
        if (increment)
        {
            data.DaysHand[0]++;
            SaveData();
        }

        // Summed as long, because a sum of int throws on overflow; a total beyond the int range is
        // sent as the largest int.
        Send("hands_played_last_5_days", int.CreateSaturating(data.DaysHand.Take(5).Sum(hands => (long)hands)));
    }

    void SetLiveOpsGSAttributes(InitCallResponse? response)
    {
        var id = response?.Account?.PublicId;
        LiveOps.SetUserId(id);
        // The account starts as null, so the first id also sends again what Init has sent before
        // the server answered. SetUserId has to come first, or the change of account would drop
        // these values. A repeated answer with the same id resends only the variants.
        if (id != account)
        {
            foreach (var (key, value) in current) LiveOps.SetAttribute(key, value);
        }

        account = id;
        Send("ab_variant_ids", BlackjackConfig.LiveOpsAttributes?.AbVariantIds);
    }

    async Task SendAgeVerificationFullPayloadOnce()
    {
        if (StoredSettingsEx.GetBool(AgeVerificationFullPayloadSentKey, defaultValue: false)) return;
        if (SDK.AgeVerification is not { IsAvailable: true } verification) return;
        await verification.ReadyAsync;
        var attributes = new Dictionary<string, string>();
        await verification.DecorateAsync(attributes, timeout: null, "liveops_init", fullPayload: true);
        foreach (var (key, value) in attributes) Send(key, value);

        // While the age gate has not answered, the next start may know more.
        if (attributes.ContainsKey(AgeVerificationAttributeKeys.GateOutcome)) StoredSettingsEx.SetBool(AgeVerificationFullPayloadSentKey, true);
    }

    void LoadData()
    {
        // With no stored date the getter would return the year 1, and the shift that follows would
        // push the whole history out.
        if (!RunningGame.Current.Settings.Has(StatsDateTimeKey)) StatsDateTime = Clock.UtcNow.Date;
        if (GameHost.Current.Records.Load<LiveOpsAttributesData>(HistoryKey) is { } stored) data = stored;
        else SaveData();
    }

    void SaveData() => GameHost.Current.Records.Save(HistoryKey, data);

    // A clock that was set back changes nothing: what is played meanwhile counts for the stored day.
    void ShiftDaysIfNeeded()
    {
        var today = Clock.UtcNow.Date;
        var days = (today - StatsDateTime.Date).Days;
        // If the stored day is three days ago, days is 3: its entry moves from slot 0 to slot 3,
        // and slots 0 to 2 become empty. Thirty days or more empty the history.
        if (days < 1) return;
        StatsDateTime = today;
        data.Shift(days);
        SaveData();
    }
}
