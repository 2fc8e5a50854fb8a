/*
 * Holds a button row's caption, click action and usability, and announces changes of usability to
 * its view.
 */
namespace KestRune.UI.DebugElements;

/// <summary>The model of a row that is a button.</summary>
public sealed class Button : BaseElementModelWithLabelText
{
    bool interactable = true;

    public event Action<bool>? OnInteractableChanged;

    public Action? OnClick { get; set; }

    public bool Interactable
    {
        get => interactable;
        set
        {
            // Setting the same value again raises nothing.
            if (interactable == value) return;
            interactable = value;
            OnInteractableChanged?.Invoke(value);
        }
    }
}
