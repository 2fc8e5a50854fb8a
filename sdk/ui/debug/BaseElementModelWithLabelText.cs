namespace KestRune.UI.DebugElements;

/// <summary>The model of a row that has a caption.</summary>
public abstract class BaseElementModelWithLabelText : IElementModel
{
    string labelText = "";

    public event Action<string>? OnLabelTextChanged;

    public string LabelText
    {
        get => labelText;
        set
        {
            if (labelText == value) return;
            labelText = value;
            OnLabelTextChanged?.Invoke(value);
        }
    }
}
