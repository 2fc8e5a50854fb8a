using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>
/// The card that ends a shoe. At the origin of its parent it is shown among the cards in the shoe, and anywhere else as a card that
/// lies on the table.
/// </summary>
public sealed class YellowCard(Transform placeOnTable, SceneObject inShoe, SceneObject onTable) : Component
{
    readonly Transform placeOnTable = placeOnTable;
    readonly SceneObject inShoe = inShoe;
    readonly SceneObject onTable = onTable;
    Vector3 lastPlace;

    protected override void OnLateUpdate()
    {
        var home = Transform.LocalPosition == Vector3.Zero;
        inShoe.Active = home;
        onTable.Active = !home;

        // The discard pile beside it stands elsewhere when the window turns.
        if (!home && Transform.LocalPosition == lastPlace) Transform.LocalPosition = placeOnTable.LocalPosition;
        lastPlace = placeOnTable.LocalPosition;
    }
}
