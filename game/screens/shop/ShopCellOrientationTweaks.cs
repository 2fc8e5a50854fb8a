using Engine;

namespace Blackjack;

/// <summary>On a tile the words stand in the middle and the tags hang on the frame; in a row all stand below each other, at the left.</summary>
public sealed class ShopCellOrientationTweaks(SceneObject tags, Label value) : OrientationTweaks
{
    const float TagsAboveWords = 210;

    readonly SceneObject tags = tags;
    readonly Label value = value;

    protected override void OrientationChanged()
    {
        Get<VerticalLayout>()!.Alignment = IsLandscape ? Flat.Top : Flat.Left;
        value.Format = value.Format with { Size = IsLandscape ? 38 : 32 };
        tags.Get<HorizontalLayout>()!.Alignment = IsLandscape ? Flat.Middle : Flat.Left;
        tags.Get<LayoutElement>()!.IgnoreLayout = IsLandscape;
        if (IsLandscape) tags.At(Flat.Top, 0, TagsAboveWords, 344, Game.Style.TagHeight);
    }
}
