using System.Numerics;
using Blackjack.DailyChallenges;
using Engine;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Shows chips from outside a round as real piles on the table. Between two rounds the screens take no input meanwhile.</summary>
public sealed class RewardVisualizer : SceneSingleton<RewardVisualizer>
{
    public required SceneObject template;
    public required Transform regularGameRewardPivot;
    public required Transform[] regularGameDoubleRewardPivots;
    public required Transform dailyChallengeRewardPivot;
    public float regularGameDoubleRewardDelay = 0.1f;
    public float delayBefore;
    public float delayAfter;

    public event Action? OnStarted;

    public event Action? OnEnded;

    /// <summary>False before the first table and between two tables, where a grant may also arrive.</summary>
    static bool HasChips => ChipsController.Instance.Exists() && ChipsController.Instance.ChipValues.Length > 0;

    /// <summary>Ends when the last pile is gone; at once when there is nothing to show.</summary>
    public async Task ShowReward(long value, RewardOption options, bool ofNewLevel = false)
    {
        // An ad would hide the chips, and they would take the click away from a button that is held.
        while (BlackjackApplication.Instance.BlackjackAds.CoversTheGame || Game.Input.PointerDown) await Game.Clock.NextFrame();
        var pileCount = options.HasFlag(RewardOption.TwoPiles) ? 2 : 1;
        if (!HasChips || value / pileCount < ChipsController.Instance.ChipValues[0]) return;

        // After the chips of a new level the lobby may open by itself, so no round may begin before they have fallen.
        var isPlaying = BlackjackApplication.IsInRound || DailyChallengeTableController.Instance is { GameInProgress: true };
        var holdsInput = ofNewLevel || !isPlaying;
        if (holdsInput) BlackjackApplication.Navigation.DisableInput();
        try
        {
            OnStarted?.Invoke();
            await Pause(delayBefore);
            if (HasChips) await ShowPiles(value, pileCount, countMult: options.HasFlag(RewardOption.DoubleChips) ? 2 : 1);
        }
        finally
        {
            if (holdsInput) BlackjackApplication.Navigation.EnableInput();
        }

        OnEnded?.Invoke();
    }

    /// <summary>One pile that nobody waits for.</summary>
    public void ShowDcReward(long value)
    {
        if (value > 0 && HasChips) NewGroup(dailyChallengeRewardPivot, value, pileCount: 1, countMult: 1).Transform.LocalPosition = Vector3.Zero;
    }

    static Task Pause(float seconds) => Game.Clock.Delay((int)(seconds * 1000));

    async Task ShowPiles(long value, int pileCount, int countMult)
    {
        var last = NewGroup(pileCount == 1 ? regularGameRewardPivot : regularGameDoubleRewardPivots[0], value, pileCount, countMult);
        if (pileCount == 2)
        {
            await Pause(regularGameDoubleRewardDelay);
            if (!last.Exists()) return;
            last = last.Object.Copy(regularGameDoubleRewardPivots[1]).Get<RewardedChipsGroup>()!;
            last.Enable2xVisual();
        }

        await Pause(delayAfter);
        while (last.Exists()) await Game.Clock.NextFrame();
    }

    RewardedChipsGroup NewGroup(Transform pivot, long value, int pileCount, int countMult)
    {
        var group = template.Copy(pivot).Get<RewardedChipsGroup>()!;
        group.SetupReward(value, pileCount, countMult);
        return group;
    }
}
