/*
 * Fills the shop's list with cells that fade in one behind the other, and dims the whole list
 * through a canvas group.
 */
using Engine;
using KestRune.LiveOps;
using KestRune.UI;

namespace Blackjack;

/// <summary>The shop's packs, which come in one after the other.</summary>
public sealed class ShopProductListView(Transform content, SceneObject cellTemplate)
    : SimpleListView<ShopProductCell, ShopItem>(content, cellTemplate)
{
    const float DimmedTo = 0.45f;
    const float FadeSeconds = 0.2f;
    const float SecondsApart = 0.04f;

    public bool Dimmed
    {
        // The content must already carry a CanvasGroup, which ShopScreenTemplate puts on it.
        set => Content.Object.Get<CanvasGroup>()!.Alpha = value ? DimmedTo : 1;
    }

    protected override ShopProductCell CreateCell()
    {
        var cell = base.CreateCell();
        // With 5 cells in the list the wait is 5 * 0.04 = 0.2 seconds.
        cell.Object.Add(new CanvasGroup { Alpha = 0 }).Fade(1, FadeSeconds).After(cells.Count * SecondsApart);
        return cell;
    }
}
