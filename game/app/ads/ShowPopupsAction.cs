using Kestrune.Popups;

namespace Blackjack;

/// <summary>Shows what the player is to be told at the start of a round, but never right after an ad, nor over anything else.</summary>
public sealed class ShowPopupsAction(ShowAdAction showAdAction) : BlackjackAction
{
    public override double TimeLimit => double.PositiveInfinity;

    public override void Execute() => FinishAfter(async () =>
    {
        if (showAdAction.ShowingAd || !BlackjackApplication.TableIsUncovered) return;
        PopupManager.Instance.IncrementGameStartCount();
        await PopupManager.Instance.ShowPopups("Game_Start");
    });
}
