using Engine;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>Greets a player who comes from another room with the name of this one, as the cover lifts.</summary>
sealed class RoomWelcome : Component
{
    const float UntilUncovered = 0.45f;

    static readonly TimeSpan Stays = TimeSpan.FromSeconds(2.4);

    public required Announcement Band { get; init; }

    public required ControlSkin Words { get; init; }

    public required SoundEffectPlayer Sound { get; init; }

    /// <summary>The room is created before it is saved as the player's last table.</summary>
    protected override void OnCreated()
    {
        var cameFrom = GameHost.Current.PlayerProfile?.LastPlayedTableId;
        if (cameFrom != null) _ = new Sequence(this).Wait(UntilUncovered).Call(() => Greet(cameFrom));
    }

    void Greet(string cameFrom)
    {
        if (GameHost.Current.TableConfig is not RegularGameTableConfig table || table.TableId == cameFrom) return;
        if (BlackjackTableController.Instance.DealBet > 0) return;
        Words.Face = Words.Face with { Text = table.LocalizedName, Detail = new Term("Text/Table_Welcome") };
        Sound.Play();
        Band.Show(Stays);
        ChipsController.Instance.ChipClicked += MakeRoom;
    }

    /// <summary>The band would cut through the bet.</summary>
    void MakeRoom(long chip)
    {
        ChipsController.Instance.ChipClicked -= MakeRoom;
        Band.Hide();
    }
}
