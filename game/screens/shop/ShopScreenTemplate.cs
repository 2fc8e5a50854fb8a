/*
 * Builds the object tree of the shop and hands its live parts to a new ShopScreen. A placeholder
 * with a waiting ring and the grid of packs share one column, and an animator shows one or the
 * other. The screen drives that animator by the flag ShopScreen.IsCatalogLoaded.
 */
using Engine;

namespace Blackjack;

/// <summary>Builds the shop's sheet, with its list of packs and its waiting ring.</summary>
static class ShopScreenTemplate
{
    const float SheetWidth = 1240;

    // As high as six packs, so that the sheet keeps its size when they come.
    const float EmptyHeight = 786;
    const float TallEmptyHeight = 985;

    public static SceneObject Build(Style style)
    {
        // ProductListView dims this grid by its CanvasGroup, so the group has to stay on it.
        var packs = Flat.New("Packs", new GridLayout { Alignment = Flat.Top }, new CanvasGroup(), new ShopGridOrientationTweaks());
        var empty = Flat.New("Empty").Sized(0, EmptyHeight).TallHeight(TallEmptyHeight).With(Ring(style));
        var content = Flat.Column(0, empty, packs);
        var catalog = content.Add(new Animator(new StateMachine("Catalog")
            .State("Waiting", Showing(loaded: false))
            .State("Loaded", Showing(loaded: true))
            .Go("Waiting", "Loaded", when: ShopScreen.IsCatalogLoaded)));

        var sheet = style.Sheet(SheetWidth, "Text/Shop_Title", content);
        // The clear picture fills the sheet's content, so the list stays visible under the second
        // ring.
        var overlay = Flat.New("Loading", new Picture(Color.Clear)).Filling().With(Ring(style));
        sheet.Find("Content")!.Add(overlay);

        var screen = new ShopScreen
        {
            Transparent = true,
            ProductListView = new(packs.Transform, ShopProductCellTemplate.Build(style)),
            LoadingOverlay = overlay,
            CatalogAnimator = catalog,
        };
        sheet.Find("Close")!.OnClick(screen.CloseAndShowPopup);
        return Flat.New("ShopScreen", screen).Filling().With(sheet).MovingAsPopup(style);
    }

    static SceneObject Ring(Style style) => style.WaitingRing().At(Flat.Middle, 0, 0, style.WaitingRingSize, style.WaitingRingSize);

    /// <summary>
    /// The two key tracks are opposites: loaded hides Empty and shows Packs, not loaded does the
    /// reverse.
    /// </summary>
    static Clip Showing(bool loaded) => new Clip("Showing", 0).Show(Keys.From(!loaded), "Empty").Show(Keys.From(loaded), "Packs");
}
