using Engine;

namespace Blackjack;

/// <summary>Sets the packs out as tiles in a wide window, and as rows in a tall one.</summary>
public sealed class ShopGridOrientationTweaks : OrientationTweaks
{
    protected override void OrientationChanged()
    {
        var grid = Get<GridLayout>()!;
        grid.Columns = IsLandscape ? 3 : 1;
        grid.CellSize = IsLandscape ? new(376, 364) : new(570, 154);
        grid.Spacing = IsLandscape ? new(24, 34) : new(0, 11);

        // The tags of the first tiles hang over their upper edge.
        grid.Padding = new(0, 0, IsLandscape ? 18 : 0, 6);
    }
}
