/*
 * Shows one regular table on its tile and reports a click with that table. ModelUpdated picks the
 * picture, sets the lock, the marker of the current table and the facts, and ends there unless the
 * table is marked Unlocking. Such a table is first shown locked even if the level suffices; after
 * a delay the unlock clip plays, the button opens and the mark is cleared.
 */
using System.Globalization;
using Engine;
using KestRune.UI;
using Kestrune.Platform.Extra;

namespace Blackjack.Lobby;

/// <summary>A regular table in the lobby: its room, its rules, and whether the player may sit there.</summary>
public sealed class LobbyTileCell : ListViewCell<RegularGameTableConfig>
{
    const int BeforeUnlocking = 1200;

    public required TileSkin[] tileSkins;

    /// <summary>In colour, and as it looks while it is locked.</summary>
    public required ControlSkin[] previewImages;
    public required IShowsText nameLabel;
    public required Button button;
    public required TileLock tileLock;
    public required SceneObject hereContainer;
    public required IShowsText minBetLabel;
    public required IShowsText numberOfDecksLabel;
    public required IShowsText hintsAndInsuranceLabel;
    public required IShowsText availableLabel;
    public required ClipPlayer unlockAnimation;

    public event Action<TableConfig>? Clicked;

    static BlackjackApplication Application => BlackjackApplication.Instance;

    public void OnButtonClicked() => Clicked?.Invoke(Model!);

    protected override async void ModelUpdated()
    {
        var table = Model!;
        Object.Name = "Table_" + table.TableId;
        // Without a skin for this TableId both images keep the look that the template gave them.
        if (Array.Find(tileSkins, skin => skin.TableId == table.TableId) is { } own)
        {
            foreach (var image in previewImages) image.Look = own.PreviewSprite;
        }

        var locked = Application.PlayerProfile.Level < table.UnlockLevel || table.Unlocking;
        tileLock.Show(locked, table.UnlockLevel);
        button.Interactable = !locked;
        // With no current table the marker stays as it is, which on a fresh tile is hidden.
        if (Application.TableConfig is { } current) hereContainer.Active = current.TableId == table.TableId;
        ShowFacts(table);
        if (!table.Unlocking) return;

        await Game.Clock.Delay(BeforeUnlocking);
        // The lobby may have closed during the wait; the cell is then gone and must not be
        // touched.
        if (!this.Exists()) return;
        unlockAnimation.Play(unlockAnimation.First!);
        button.Interactable = true;
        // Cleared so that a later update with the same table object goes by the level alone.
        table.Unlocking = false;
    }

    void ShowFacts(RegularGameTableConfig table)
    {
        nameLabel.Text = table.LocalizedName;
        minBetLabel.Text = table.MinDenomination.GetDelimiterFormattedNumber();
        numberOfDecksLabel.Text = table.NumberOfDecks.ToString(CultureInfo.InvariantCulture);
        // A table with neither aid also lands in the last case: this label then names both, and
        // availableLabel says that they are unavailable.
        hintsAndInsuranceLabel.Text = (table.HintsAvailable, table.InsuranceAvailable) switch
        {
            (true, false) => Localization.Text.LobbyHintsAvailable,
            (false, true) => Localization.Text.LobbyInsuranceAvailable,
            _ => Localization.Text.LobbyHintsAndInsuranceAvailable,
        };
        var hasAids = table.HintsAvailable || table.InsuranceAvailable;
        availableLabel.Text = hasAids ? Localization.Text.LobbyAvailable : Localization.Text.LobbyUnavailable;
    }
}
