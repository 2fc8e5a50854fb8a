using Engine;

namespace Blackjack;

/// <content>The chips on their way from a row to the balance.</content>
public sealed partial class QuestsScreen
{
    const double BetweenPayouts = 0.1;

    readonly List<Sequence> payouts = [];

    /// <summary>The chips that reach the credit right now are shown by this screen, when they have flown to the balance.</summary>
    public bool IsPaying { get; private set; }

    TopBarBalance TopBarBalance => Intent.UITopBar.TopBarBalance;

    /// <summary>Only the animation: the chips have been paid before it begins.</summary>
    public Sequence CompleteQuestItem(Quest quest)
    {
        var row = questsItems[quest];
        return new Sequence(this)
            .Append(row.SetProgress(quest.Target, quest.Target))
            .Call(() =>
            {
                row.SetChipsTransition();
                Intent.HapticFeedbackManager.Trigger("quests_completed_animation");
            })
            .Wait(row.ChipsTransitionDuration)
            .Call(() =>
            {
                row.ChangeFlyingChipsSorting(isForeground: true);
                row.FlyingChipsSequence(TopBarBalance.BalanceRectTransform, Intent.HapticFeedbackManager);
                Intent.UpdateBalanceCallback();
            })
            .Join(TopBarBalance.MoveToForeground())
            .Wait(Config.AfterChipsTransitionDelay)
            .Append(TopBarBalance.AnimateBalance())
            .Wait(Config.CompleteDuration)
            .Call(() =>
            {
                row.ChangeFlyingChipsSorting(isForeground: false);
                row.SetTick();
                sfxTick.Play();
            })
            .Wait(row.TickDuration + Config.AfterTickDelay)
            .Call(() => MoveToEnd(quest))
            .EachStep(() => row.SetChipsVisibility(IsRectInsideScrollView(row.RectTransform)));
    }

    void Pay(Quest[] quests)
    {
        IsPaying = true;
        foreach (var (number, quest) in quests.Index())
        {
            quest.CollectRewards();
            payouts.Add(CompleteQuestItem(quest).After(number * BetweenPayouts));
        }

        IsPaying = false;
        if (payouts.Count > 0) payouts[^1].Then(HierarchyChangeAnimation);
    }

    /// <summary>A payout that is cut short still leaves the right number in the top bar, and the balance in its place.</summary>
    void StopShowing()
    {
        showing++;
        var cutShort = payouts.Exists(static payout => payout.IsPlaying);
        foreach (var payout in payouts) payout.Stop();
        payouts.Clear();
        if (!cutShort || !Intent.UITopBar.Exists()) return;
        TopBarBalance.PutBack();
        Intent.UpdateBalanceCallback();
    }
}
