/*
 * Looks up a placement name in the list from HapticPlacementsConfigCreator and plays its impact
 * type. Three conditions are read anew at each trigger: device support, the remote switch and the
 * player's setting, so a change to any of them counts from the next trigger on.
 */
using KestRune.HapticFeedback;

namespace Blackjack;

/// <summary>Plays the vibration of a named moment, if the device, the configuration and the player allow it.</summary>
public sealed class HapticFeedbackManager
{
    readonly GameSettings settings;
    readonly IHapticFeedback hapticFeedback = HapticFeedbackFactory.Create();
    readonly List<HapticPlacementConfig> placementConfigs = HapticPlacementsConfigCreator.Create();

    public HapticFeedbackManager(bool configEnabled, GameSettings settings)
    {
        this.settings = settings;
        UpdateRemoteConfig(configEnabled);
    }

    /// <summary>
    /// These are the very objects that Trigger searches, so setting an ImpactType here changes the
    /// next vibration of that placement.
    /// </summary>
    public IReadOnlyList<HapticPlacementConfig> PlacementConfigs => placementConfigs;

    public bool Enabled => hapticFeedback is { IsHapticSupported: true, HapticFeedbackEnabled: true };

    public bool IsOn => Enabled && settings.HapticEnabled;

    public void UpdateRemoteConfig(bool configEnabled) => hapticFeedback.HapticFeedbackEnabled = configEnabled;

    /// <summary>An unknown name is ignored.</summary>
    public void Trigger(string placement)
    {
        if (IsOn && placementConfigs.Find(config => config.Placement == placement) is { } found) hapticFeedback.Trigger(found.ImpactType);
    }

    public void StopAll() => hapticFeedback.StopAll();
}
