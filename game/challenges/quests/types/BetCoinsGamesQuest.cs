namespace Blackjack;

/// <summary>Asks for stakes that add up to the target within a number of rounds in a row.</summary>
public sealed class BetCoinsGamesQuest : TableQuest
{
    public const string GamesParameter = "games";

    HistoryQuestState<int> stakes = new();

    public override int SubTarget => Config.Parameter(GamesParameter);

    string HistoryKey => "history_" + Config.Uuid;

    int Staked => AsProgress(stakes.History.Sum(static stake => (long)stake));

    public override void HandleRegularGameStart(BlackjackGame game) => game.BetPlaced += OnBetPlaced;

    public override void Delete()
    {
        base.Delete();
        Records.Delete(HistoryKey);
    }

    public override void Load()
    {
        base.Load();
        stakes = Records.Load<HistoryQuestState<int>>(HistoryKey) ?? new();
    }

    public override void Save()
    {
        base.Save();
        Records.Save(HistoryKey, stakes);
    }

    public override void ResetQuest()
    {
        stakes = new();
        base.ResetQuest();
    }

    public override void Resume(int progress)
    {
        // Which round brought what is not known any more, so all of it counts as the stake of one.
        if (progress > Staked) stakes.History = new([progress]);
        base.Resume(progress);
    }

    protected override void Leave(BlackjackGame game) => game.BetPlaced -= OnBetPlaced;

    void OnBetPlaced()
    {
        stakes.History.Enqueue(Stake);
        if (Staked >= Target)
        {
            CompleteQuest();
            return;
        }

        // The progress is what will still count in the next round.
        if (stakes.History.Count >= SubTarget) stakes.History.Dequeue();
        State.CurrentValue = Staked;
        Save();
    }
}
