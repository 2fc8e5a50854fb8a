using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Lets a developer screen play with the table.</summary>
public sealed class DebugController : SceneSingleton<DebugController>
{
    static BlackjackTableController Table => BlackjackTableController.Instance;

    /// <summary>Does nothing where no regular game is played.</summary>
    public void ForceMercyMechanic(MercyMechanic.DebugMode mode) => RegularGameMode.Instance?.Game.SetMercyDebugMode(mode);

    public void PlayShuffleAnimation()
    {
        if (Table.IsShuffling) return;
        Table.PlaceYellowCardOnTable();
        Table.CreateShuffleAction().Execute();
    }

    public void PlayBlackjackAnimation() => Table.CreateGameResultAction(HandState.Blackjack, 100).Execute();
}
