using System.Globalization;
using Engine;

namespace KestRune.LiveOps;

/// <summary>The number of one thing in an offer.</summary>
public sealed class RewardsItemComponent : Component
{
    public required IShowsText RewardText { get; set; }

    public void Populate(long reward) => RewardText.Text = reward.ToString("N0", CultureInfo.CurrentCulture);
}
