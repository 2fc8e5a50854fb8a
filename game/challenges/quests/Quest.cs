using System.Globalization;
using Blackjack.DailyChallenges;
using Engine;
using KestRune;

namespace Blackjack;

/// <summary>One goal. It counts events of the game, reports its completion once, and pays once.</summary>
public abstract class Quest
{
    public event Action<Quest>? Complete;

    /// <summary>Raised with the new value, except for the step that completes the quest.</summary>
    public event Action<Quest, int>? Progressed;

    public QuestConfig Config { get; private set; } = null!;

    public QuestState State { get; private set; } = null!;

    public string SaveKey => "quest_" + Config.Uuid;

    public string TitleKey => "text/quests/" + Config.QuestType;

    public string TitleText => Title(TitleKey, Target, SubTarget);

    public virtual bool IsComplete => State.CurrentValue >= Config.TargetValue;

    public bool IsRewardDue => IsComplete && !State.Collected;

    /// <summary>The second number of the title, where it has one.</summary>
    public virtual int SubTarget => 0;

    public virtual int Target => Config.TargetValue;

    protected static IRecordStore Records => GameHost.Current.Records;

    protected static PlayerProfile Profile => GameHost.Current.PlayerProfile!;

    protected BlackjackGame? RegularGame { get; private set; }

    protected DailyChallengeGame? DcGame { get; private set; }

    /// <summary>A title in the player's language, with its numbers.</summary>
    /// <remarks>A text may give the wording for a target of one first: "Split a pair|Split {X} pairs".</remarks>
    public static string Title(string term, int target, int subTarget)
    {
        var wordings = (RunningGame.Current.Translations.Find(term) ?? term).Split('|');
        return (target == 1 ? wordings[0] : wordings[^1])
            .Replace("{X}", target.ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal)
            .Replace("{Y}", subTarget.ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal);
    }

    public virtual void Initialize(QuestConfig config)
    {
        Config = config;
        Load();

        // The game ended after it had paid, and before it could note that here.
        if (Profile.HasReceipt(SaveKey)) MarkAsCollected();
    }

    /// <summary>Stops listening.</summary>
    public abstract void OnQuestEnded();

    public virtual void Delete() => Records.Delete(SaveKey);

    public virtual void Load() => State = Records.Load<QuestState>(SaveKey) ?? new();

    public virtual void Save() => Records.Save(SaveKey, State);

    public virtual void ResetQuest()
    {
        State = new();
        Save();
        DropReceiptIfSaved();
    }

    /// <summary>Goes on from the progress with which the quest ended too early.</summary>
    public virtual void Resume(int progress) => IncrementQuestProgress(Math.Max(progress - State.CurrentValue, 0));

    public void RegisterRegularGame(BlackjackGame? game)
    {
        if (game == null || this is not IRegularGameHandler handler || State.ReportedAsComplete) return;
        OnQuestEnded();
        RegularGame = game;
        handler.HandleRegularGameStart(game);
    }

    public void RegisterDcGame(DailyChallengeGame? game)
    {
        if (game == null || this is not IDailyChallengeGameHandler handler || State.ReportedAsComplete) return;
        OnQuestEnded();
        DcGame = game;
        handler.HandleDailyChallengeGameStart(game);
    }

    public void IncrementQuestProgress(int progress)
    {
        if (progress == 0) return;
        State.CurrentValue = (int)Math.Clamp((long)State.CurrentValue + progress, int.MinValue, Config.TargetValue);
        Save();
        CheckQuestCompleteness();
        if (!IsComplete) Progressed?.SafeInvoke(this, State.CurrentValue);
    }

    public void CompleteQuest()
    {
        State.CurrentValue = Config.TargetValue;
        CheckQuestCompleteness();
    }

    public void CheckQuestCompleteness()
    {
        if (!IsComplete || State.ReportedAsComplete) return;
        State.ReportedAsComplete = true;
        Save();
        Complete?.SafeInvoke(this);
        OnQuestEnded();
    }

    /// <summary>Adds the reward to the balance, if it is due. The caller shows it.</summary>
    public void CollectRewards()
    {
        if (!IsRewardDue) return;
        var reward = Config.CoinsReward;
        Profile.Pay(receipt: SaveKey, () =>
        {
            Profile.AddReward(reward);
            Profile.ClaimReward(reward, visualise: false);
        });
        GameHost.Current.RenewChipsOnOffer();
        BlackjackAnalytics.Instance.LogCurrencyTransaction("quests", reward, "quests", "quest_complete");
        MarkAsCollected();
    }

    /// <summary>For a quest whose chips have been paid, whatever its file says of the progress.</summary>
    public void MarkAsCollected()
    {
        State.CurrentValue = Config.TargetValue;
        State.Collected = State.ReportedAsComplete = true;
        Save();
        DropReceiptIfSaved();
    }

    public void MarkAsSeen()
    {
        State.SeenValue = State.CurrentValue;
        Save();
    }

    public void EndQuest()
    {
        CollectRewards();
        Delete();
        DropReceiptIfSaved();
        OnQuestEnded();
    }

    /// <summary>Turns chips into progress, capped at the largest int, which is beyond any target.</summary>
    protected static int AsProgress(long chips) => int.CreateSaturating(chips);

    void DropReceiptIfSaved()
    {
        if (Records.IsSaved(SaveKey)) Profile.DropReceipt(SaveKey);
    }
}
