using Engine;

namespace Blackjack;

/// <summary>
/// Shows one step after the other. It starts no more than one in a frame, and none behind an ad. A step that fails is given up, never
/// the round.
/// </summary>
public sealed class ActionQueue(Action<bool> lockScreen)
{
    readonly Queue<BlackjackAction> waiting = new();
    BlackjackAction? executing;
    double giveUpAt;

    /// <summary>Writes to the journal what it does.</summary>
    public bool LogActionExecution { get; set; }

    /// <summary>The word with which the journal tells of a step's end.</summary>
    public string EndInJournal { get; init; } = "Finish";

    public bool IsEmpty => executing == null && waiting.Count == 0;

    static Journal Journal => RunningGame.Current.Journal;

    static double Now => RunningGame.Current.Clock.GameSeconds;

    public void Add(BlackjackAction action)
    {
        if (LogActionExecution) Journal.Info($"Added Action: {action.GetType().Name}");
        waiting.Enqueue(action);
    }

    /// <summary>Forgets the steps that have not begun.</summary>
    public void DropWaiting() => waiting.Clear();

    /// <summary>Call it each frame.</summary>
    public void Run()
    {
        if (executing != null) GiveUpWhenLate(executing);
        else if (waiting.Count > 0 && !BlackjackApplication.Instance.BlackjackAds.CoversTheGame) Start(waiting.Dequeue());
    }

    void Start(BlackjackAction action)
    {
        executing = action;
        giveUpAt = Now + action.TimeLimit;
        lockScreen(true);
        if (LogActionExecution) Journal.Info($"Playing {action.GetType().Name}");
        action.Finished += OnFinished;
        try
        {
            action.Execute();
        }
        catch (Exception error)
        {
            Journal.Exception(error);
            OnFinished(action);
        }
    }

    void GiveUpWhenLate(BlackjackAction action)
    {
        if (Now < giveUpAt) return;
        Journal.Error($"{action.GetType().Name} did not end within {action.TimeLimit} seconds. The table goes on without it.");
        OnFinished(action);
    }

    void OnFinished(BlackjackAction action)
    {
        // A step that was given up may still get its animation's callback later.
        action.Finished -= OnFinished;
        if (LogActionExecution) Journal.Info($"{EndInJournal} {action.GetType().Name}");
        executing = null;
        lockScreen(false);
    }
}
