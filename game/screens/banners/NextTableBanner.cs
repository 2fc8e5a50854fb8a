namespace Blackjack;

/// <summary>Names the table that opens next, and the level that it takes.</summary>
public sealed class NextTableBanner : TableBanner
{
    protected override void SetupLabels(TableConfig table) =>
        label.Text = Localization.Mask.TableUnlockToastMask.With(table.LocalizedName, table.UnlockLevel);
}
