/*
 * Turns properties of visible things into tweens by giving Tweens.Value a reader, a target and a
 * writer. The reader is a function, so the start value can be read later than the call. Without an
 * ease the default curve applies, which has covered 0.875 of the way after half of the time.
 * Unlike the transform tweens, these attach no hold that an older tween could lose to a newer one.
 */
using System.Numerics;

namespace Engine;

/// <summary>Tweens for what things look like. Any other number is tweened through <see cref="Tweens"/>.</summary>
public static class DisplayTweens
{
    public static Tween<float> Fade(this CanvasGroup group, float alpha, float seconds, Ease ease = default) =>
        Tweens.Value(group, () => group.Alpha, alpha, seconds, ease, value => group.Alpha = value);

    public static Tween<float> Fade(this Graphic graphic, float alpha, float seconds, Ease ease = default) =>
        Tweens.Value(graphic, () => graphic.Alpha, alpha, seconds, ease, value => graphic.Alpha = value);

    /// <summary>Fades a see-through model that has a single part.</summary>
    public static Tween<float> Fade(this MeshRenderer model, float alpha, float seconds, Ease ease = default) =>
        Tweens.Value(model, () => model.Material.Tint.W, alpha, seconds, ease, value => model.Material.Tint = model.Material.Tint with { W = value });

    public static Tween<float> Fill(this Picture picture, float amount, float seconds, Ease ease = default) =>
        Tweens.Value(picture, () => picture.FillAmount, amount, seconds, ease, value => picture.FillAmount = value);

    /// <summary>
    /// Writes through the Value property, so whatever its setter does happens at every step.
    /// </summary>
    public static Tween<float> Slide(this Slider slider, float to, float seconds, Ease ease = default) =>
        Tweens.Value(slider, () => slider.Value, to, seconds, ease, value => slider.Value = value);

    /// <summary>
    /// The distance is the value to arrive at, not an amount to add: from 200 to 300 the list moves
    /// by 100.
    /// </summary>
    public static Tween<Vector2> Scroll(this ScrollView list, Vector2 distance, float seconds, Ease ease = default) =>
        Tweens.Value(list, () => list.Distance, distance, seconds, ease, value => list.Distance = value);

    public static Tween<Vector2> MoveAnchored(this FlatTransform place, Vector2 to, float seconds, Ease ease = default) =>
        Tweens.Value(place, () => place.AnchoredPosition, to, seconds, ease, value => place.AnchoredPosition = value);

    public static Tween<Vector2> Resize(this FlatTransform place, Vector2 sizeDelta, float seconds, Ease ease = default) =>
        Tweens.Value(place, () => place.SizeDelta, sizeDelta, seconds, ease, value => place.SizeDelta = value);
}
