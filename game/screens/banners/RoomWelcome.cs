using System.Numerics;
using Engine;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>Greets a player who comes from another room with the name of this one, as the cover lifts.</summary>
sealed class RoomWelcome : Component
{
    const float UntilUncovered = 0.45f;
    const float Comes = 0.6f;
    const float Stays = 1.3f;
    const float Goes = 0.5f;

    public required ControlSkin Band { get; init; }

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
        Band.Face = Band.Face with { Text = table.LocalizedName, Detail = new Term("Text/Table_Welcome") };
        Band.Alpha = 0;
        Band.Object.Active = true;
        Sound.Play();
        _ = new Sequence(this)
            .Append(Band.Fade(1, Comes)).Join(Band.ScaleTo(Vector3.One, Comes).From(new(1.12f)))
            .Wait(Stays)
            .Append(Band.Fade(0, Goes, Ease.In))
            .Call(() => Band.Object.Active = false);
    }
}
