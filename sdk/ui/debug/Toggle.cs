/*
 * Holds a switch's state and tells listeners about changes through two events, one for each way of
 * setting it.
 */
namespace KestRune.UI.DebugElements;

/// <summary>The model of a row with a switch.</summary>
public sealed class Toggle : BaseElementModelWithLabelText
{
    bool isOn;

    public event Action<bool>? OnValueSetWithoutNotify;

    public event Action<bool>? OnValueChanged;

    /// <summary>What the player's touch does.</summary>
    public Action<bool>? OnValueChangedHandler { get; set; }

    public bool IsOn
    {
        get => isOn;
        set
        {
            // An equal value ends here, so a listener that writes the same value back causes no
            // endless round.
            if (isOn == value) return;
            isOn = value;
            OnValueChanged?.Invoke(value);
        }
    }

    public void SetIsOnWithoutNotify(bool value)
    {
        OnValueSetWithoutNotify?.Invoke(value);
        isOn = value;
    }
}
