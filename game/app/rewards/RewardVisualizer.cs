using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Would let chips fly to the balance. They are simply there yet.</summary>
public sealed class RewardVisualizer : SceneSingleton<RewardVisualizer>
{
    /// <summary>Ends when the last chip has arrived.</summary>
    public Task ShowReward(long value, RewardOption options) => Task.CompletedTask;
}
