namespace KestRune.UI.DebugElements;

/// <summary>The model of a row with a slider.</summary>
public sealed class Slider : BaseElementModelWithLabelText
{
    float value;

    public float Min { get; set; }

    public float Max { get; set; }

    public bool WholeNumbers { get; set; }

    /// <summary>How the value is written, with "{0}" in its place.</summary>
    public string? Format { get; set; }

    public Action<float>? OnValueChangedHandler { get; set; }

    public float Value
    {
        get => value;
        set
        {
            var least = Math.Max(1e-6f * Math.Max(Math.Abs(this.value), Math.Abs(value)), float.Epsilon * 8);
            if (Math.Abs(value - this.value) < least) return;
            this.value = value;
            OnValueChangedHandler?.Invoke(value);
        }
    }
}
