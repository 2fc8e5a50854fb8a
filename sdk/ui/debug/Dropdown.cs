namespace KestRune.UI.DebugElements;

/// <summary>The model of a row with a list of options.</summary>
public sealed class Dropdown : BaseElementModelWithLabelText
{
    int currentIndex;

    /// <summary>Called with the index and the text that the player has chosen.</summary>
    public Action<int, string>? OnValueChanged { get; set; }

    public List<string> Options { get; set; } = [];

    public Action? CurrentIndexChanged { get; set; }

    /// <summary>-1 for none. Setting it always raises the change, even for the same index.</summary>
    public int CurrentIndex
    {
        get => currentIndex;
        set
        {
            currentIndex = value;
            CurrentIndexChanged?.Invoke();
        }
    }

    /// <summary>The player's choice, which the view shows already.</summary>
    internal void Choose(int index)
    {
        OnValueChanged?.Invoke(index, Options[index]);
        currentIndex = index;
    }
}
