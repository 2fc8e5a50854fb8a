namespace Engine;

/// <summary>Toggles of which at most one is on.</summary>
public sealed class ToggleGroup : Component
{
    [StartsFresh]
    readonly List<Toggle> toggles = [];

    /// <summary>Whether the toggle that is on can be clicked off, which leaves none on.</summary>
    public bool AllowsNone { get; set; }

    /// <summary>The one that is on, or null.</summary>
    public Toggle? Chosen => toggles.Find(static toggle => toggle.IsOn);

    internal void Add(Toggle toggle)
    {
        if (!toggles.Contains(toggle)) toggles.Add(toggle);
    }

    internal void Remove(Toggle toggle) => toggles.Remove(toggle);

    internal bool MayTurnOff(Toggle toggle) => AllowsNone || toggles.Exists(other => other != toggle && other.IsOn);

    internal void TurnedOn(Toggle chosen, bool notify)
    {
        // The others may leave the group while they are told.
        foreach (var toggle in toggles.ToArray())
        {
            if (toggle == chosen) continue;
            if (notify) toggle.IsOn = false;
            else toggle.SetIsOnWithoutNotify(false);
        }
    }
}
