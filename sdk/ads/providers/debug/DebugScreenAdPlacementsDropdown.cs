/*
 * Fills the drop-down on its own object with placement ids and stores each change under the key
 * given to Init. Init has to run before SelectedPlacement is read, and once only, as each run adds
 * a handler.
 */
using Engine;

namespace Kestrune.Ads;

/// <summary>Lets a tester choose a placement, and keeps the choice for the next time.</summary>
public sealed class DebugScreenAdPlacementsDropdown : Component
{
    public const string InterstitialPrefsKey = "KRN_DebugScreen_InterstitialPlacement";
    public const string RewardedVideoPrefsKey = "KRN_DebugScreen_RewardedVideoPlacement";

    public string SelectedPlacement => Dropdown.Options[Dropdown.Value];

    DropDown Dropdown => Get<DropDown>()!;

    public void Init(IEnumerable<string> placements, string key)
    {
        // False sorts before true, so the always-show placement comes first; the sort is stable
        // and the others keep their order.
        List<string> options = [.. placements.OrderBy(id => id != Placements.InterstitialAlwaysShow.Id)];
        Dropdown.Options = options;
        // IndexOf gives -1 for a missing or outdated choice, which becomes 0, the first option.
        Dropdown.SetValueWithoutNotify(Math.Max(0, options.IndexOf(Game.Settings.GetText(key)!)));
        Dropdown.Changed += _ =>
        {
            Game.Settings.SetText(key, SelectedPlacement);
            Game.Settings.Save();
        };
    }
}
