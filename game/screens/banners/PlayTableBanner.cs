using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Invites the player to a better table, or to today's challenge.</summary>
public sealed class PlayTableBanner : TableBanner
{
    protected override void SetupLabels(TableConfig table) => label.Text = table is RegularGameTableConfig regular
        ? Localization.Mask.PlayInTableBannerMask.With(regular.LocalizedName, regular.MinDenomination)
        : Localization.Mask.PlayInDailyChallengeBannerMask.With(DcReward.GetDelimiterFormattedNumber());
}
