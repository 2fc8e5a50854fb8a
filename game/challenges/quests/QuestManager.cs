using Blackjack.DailyChallenges;
using Engine;
using KestRune;
using KestRune.GameServer;

namespace Blackjack;

/// <summary>
/// Keeps one allocation of quests in play and the next one waiting, lets the quests watch each game that starts, and pays what
/// is still owed when their time is over.
/// </summary>
public sealed class QuestManager
{
    public const string SimpleStorageKey = "quests_storage";
    public const string AllocationConfigKey = "missions";

    const int MostEndedQuestsKept = 100;

    static readonly TimeSpan BetweenServerCalls = TimeSpan.FromMinutes(1);

    readonly QuestManagerConfig config;
    readonly GameServerClient gameServer;
    readonly PlayerProfile playerProfile;
    readonly BlackjackAnalytics analytics;
    readonly QuestFactory questFactory = new();
    readonly QuestManagerState state;
    readonly List<Quest> quests = [];
    BlackjackGame? regularGame;
    DailyChallengeGame? dcGame;
    TimeSpan nextServerCall;
    bool hadAllocation;

    public QuestManager(QuestManagerConfig config, GameServerClient gameServer, PlayerProfile playerProfile, BlackjackAnalytics analytics)
    {
        this.config = config;
        this.gameServer = gameServer;
        this.playerProfile = playerProfile;
        this.analytics = analytics;
        state = Load();
        CreateQuests();
        UpdateActiveAllocation();
        gameServer.RegisterInitCallHandler(HandleInitResponce);
        playerProfile.LevelUp += OnLevelUp;
    }

    public event Action<Quest>? QuestComplete;

    /// <summary>Another allocation has begun, and its quests exist.</summary>
    public event Action? QuestsUpdated;

    /// <summary>The quests are over, and other ones may or may not follow.</summary>
    public event Action? QuestsEnded;

    public bool Enabled => config.Enabled;

    public bool Visible => Enabled && playerProfile.Level >= config.DisplayingLevel;

    public bool Unlocked => Enabled && playerProfile.Level >= config.UnlockingLevel;

    public bool AllocationEnabled => Visible && Unlocked;

    public int UnlockLevel => config.UnlockingLevel;

    public QuestAllocation? ActiveQuestAllocation
    {
        get => state.ActiveQuestAllocation;
        private set
        {
            state.ActiveQuestAllocation = value;
            Save();
        }
    }

    public QuestAllocation? NewQuestAllocation
    {
        get => state.NewQuestAllocation;
        set
        {
            state.NewQuestAllocation = AllocationIntake.Checked(value);
            Save();
        }
    }

    public bool AllocationExpired => ActiveQuestAllocation?.AllocationExpired() ?? false;

    public bool AllocationEmpty => ActiveQuestAllocation is { QuestConfigs.Count: 0 };

    public IReadOnlyList<Quest> Quests => quests;

    /// <summary>When the quests end; now, while there are none.</summary>
    public DateTimeOffset EndDate => ActiveQuestAllocation is { } active ? QuestAllocationExt.EndsAt(active) : RunningGame.Current.Clock.Now;

    public bool ShouldShowUnlockAnimation => Unlocked && !state.UnlockAnimationShown;

    /// <summary>There are quests that the player has not seen, or chips to be fetched.</summary>
    public bool HasNotification => !state.UnlockNotificationShown || quests.Exists(static quest => quest.IsRewardDue);

    static IRecordStore Records => GameHost.Current.Records;

    /// <summary>Called each frame.</summary>
    public void UpdateActiveAllocation()
    {
        var latest = ActiveQuestAllocation ?? NewQuestAllocation;
        if (ActiveQuestAllocation?.IsOutOfDate() == true)
        {
            RememberQuests();
            EndQuests();
        }

        if (ActiveQuestAllocation == null) ApplyNewAllocation();
        AskWhenTheLastAllocationEnds(latest?.EndsAt);
    }

    /// <summary>Asks for an init call, once a minute at most: a server that has nothing now will have nothing in a second either.</summary>
    public void AskForQuests()
    {
        var now = RunningGame.Current.Clock.SinceStart;
        if (now < nextServerCall) return;
        nextServerCall = now + BetweenServerCalls;
        gameServer.ForceReinit();
    }

    public void OnRegularGameStarted(BlackjackGame game)
    {
        (regularGame, dcGame) = (game, null);
        foreach (var quest in quests) quest.RegisterRegularGame(game);
    }

    public void OnDailyChallengeGameStarted(DailyChallengeGame game)
    {
        (regularGame, dcGame) = (null, game);
        foreach (var quest in quests) quest.RegisterDcGame(game);
    }

    public void MarkNotificationAsSeen()
    {
        state.UnlockNotificationShown = true;
        Save();
    }

    public void MarkNotificationAsUnseen()
    {
        state.UnlockNotificationShown = false;
        Save();
    }

    public void MarkUnlockAnimationAsShown()
    {
        if (!ShouldShowUnlockAnimation) return;
        state.UnlockAnimationShown = true;
        Save();
    }

    /// <summary>Pays what is owed, without an animation, and forgets the quests.</summary>
    public void EndQuests()
    {
        var owed = quests.Where(static quest => quest.IsRewardDue).Sum(static quest => quest.Config.CoinsReward);
        foreach (var quest in quests) quest.EndQuest();

        // The table counts on from the balance that it shows, and would stay short by these chips.
        if (owed > 0) GameHost.Current.ShowCreditChange(owed);
        quests.Clear();
        ActiveQuestAllocation = null;
        MarkNotificationAsSeen();
        QuestsEnded?.SafeInvoke();
    }

    /// <summary>For testers: the same quests once more.</summary>
    public void ResetAllProgress()
    {
        NewQuestAllocation = ActiveQuestAllocation;
        EndQuests();
        UpdateActiveAllocation();
    }

    /// <summary>For testers: no quests until the server names some.</summary>
    public void ResetAllProgressNoAllocation() => EndQuests();

    public void Save() => Records.Save(SimpleStorageKey, state);

    QuestManagerState Load()
    {
        // A player who is already past the unlock level gets no announcement of the quests.
        var loaded = Records.Load<QuestManagerState>(SimpleStorageKey) ?? new() { UnlockAnimationShown = playerProfile.Level >= UnlockLevel };
        loaded.ActiveQuestAllocation = AllocationIntake.Checked(loaded.ActiveQuestAllocation);
        loaded.NewQuestAllocation = AllocationIntake.Checked(loaded.NewQuestAllocation);
        return loaded;
    }

    async void HandleInitResponce(InitCallResponse response)
    {
        var url = response.ConfigUrl(AllocationConfigKey);
        if (string.IsNullOrEmpty(url) || await AllocationIntake.Download(url) is not { } allocation) return;
        if (ActiveQuestAllocation?.EndsAt >= allocation.EndsAt) return;
        NewQuestAllocation = allocation;

        // It may have ended on its way here. That is worth one more call, unless this is already the answer to such a call.
        if (nextServerCall == TimeSpan.Zero) hadAllocation = true;
        UpdateActiveAllocation();
    }

    // Only the change asks. A server that answers with an allocation which is over would otherwise be asked without end.
    void AskWhenTheLastAllocationEnds(long? lastEnd)
    {
        var had = hadAllocation;
        hadAllocation = ActiveQuestAllocation?.IsOutOfDate() == false || NewQuestAllocation?.IsOutOfDate() == false;
        if (!had || hadAllocation) return;
        nextServerCall = TimeSpan.Zero;
        AskForQuests();
        AskOnceMore(lastEnd).Forget();
    }

    // A server whose clock is a little behind has named only what has just ended. If it has named anything later, its clock is right.
    async Task AskOnceMore(long? lastEnd)
    {
        await RunningGame.Current.Clock.Delay(BetweenServerCalls);
        if (!hadAllocation && !(NewQuestAllocation?.EndsAt > lastEnd)) AskForQuests();
    }

    // When a wrong clock is set right, or after a journey west, the server names quests that have been ended before.
    void RememberQuests()
    {
        foreach (var quest in quests)
        {
            var name = ActiveQuestAllocation!.NameOf(quest.Config);
            if (quest.IsComplete) state.PaidQuests = [.. state.PaidQuests.Union([name]).TakeLast(MostEndedQuestsKept)];
            else if (quest.State.CurrentValue > 0) state.UnfinishedQuests[name] = quest.State.CurrentValue;
        }

        while (state.UnfinishedQuests.Count > MostEndedQuestsKept) state.UnfinishedQuests.RemoveAt(0);
    }

    void ApplyNewAllocation()
    {
        if (!AllocationEnabled || NewQuestAllocation is not { } waiting || !waiting.MayBegin()) return;

        // All changes in one save, so that the allocation is never both active and waiting, and no quest gets its progress back twice.
        (state.ActiveQuestAllocation, state.NewQuestAllocation) = (waiting, null);
        CreateQuests();
        MarkNotificationAsUnseen();
        foreach (var quest in quests) analytics.LogNewQuest(quest.Config);
        QuestsUpdated?.SafeInvoke();
    }

    void CreateQuests()
    {
        if (ActiveQuestAllocation is not { } active || quests.Count > 0) return;
        foreach (var quest in active.QuestConfigs.Select(questFactory.CreateQuest))
        {
            if (state.PaidQuests.Exists(name => active.Knows(quest.Config, name))) quest.MarkAsCollected();
            var unfinished = state.UnfinishedQuests.Keys.LastOrDefault(name => active.Knows(quest.Config, name));
            if (unfinished != null && state.UnfinishedQuests.Remove(unfinished, out var progress)) quest.Resume(progress);
            quests.Add(quest);
            quest.Complete += OnQuestComplete;
            quest.Progressed += OnQuestProgressed;
            quest.RegisterRegularGame(regularGame);
            quest.RegisterDcGame(dcGame);
        }
    }

    void OnLevelUp(int level) => UpdateActiveAllocation();

    void OnQuestProgressed(Quest quest, int value) => analytics.LogProgressQuest(quest.Config, value);

    void OnQuestComplete(Quest quest)
    {
        analytics.LogCompleteQuest(quest.Config);
        QuestComplete?.SafeInvoke(quest);
    }
}
