using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>
/// The card that ends a shoe. At home, which is the origin of its parent, it is one of the cards in the shoe; while it lies on
/// the table there is none in there.
/// </summary>
public sealed class YellowCard(SceneObject inShoe, SceneObject onTable) : Component
{
    readonly SceneObject inShoe = inShoe;
    readonly SceneObject onTable = onTable;

    protected override void OnLateUpdate()
    {
        var home = Transform.LocalPosition == Vector3.Zero;
        inShoe.Active = home;
        onTable.Active = !home;
    }
}
