/*
 * Fills a slider and its number text from the model, and hands the player's moves to the model's
 * OnValueChangedHandler.
 */
using System.Globalization;
using Engine;

namespace KestRune.UI.DebugElements;

/// <summary>Shows a <see cref="Slider"/> row.</summary>
public sealed class SliderElementView : BaseElementViewWithLabelText<Slider>
{
    public required Engine.Slider slider;
    public required IShowsText textValue;

    protected override void OnCreated() => slider.Changed += OnMoved;

    protected override void Init(Slider model)
    {
        base.Init(model);
        slider.Min = model.Min;
        slider.Max = model.Max;
        slider.WholeNumbers = model.WholeNumbers;
        // Set silently, so that filling the row does not reach the handler through OnMoved.
        slider.SetValueWithoutNotify(model.Value);
        ShowValue(model);
    }

    void OnMoved(float value)
    {
        if (Model is not { } model) return;
        model.OnValueChangedHandler?.Invoke(value);
        ShowValue(model);
    }

    /// <summary>
    /// Reads the slider, not the model; without a format, 0.5 is written "0.5" in every culture.
    /// </summary>
    void ShowValue(Slider model) => textValue.Text = string.Format(CultureInfo.InvariantCulture, model.Format ?? "{0}", slider.Value);
}
