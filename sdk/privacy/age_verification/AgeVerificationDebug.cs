using Engine;

namespace KestRune.AgeVerification;

/// <summary>Switches for testers. They take effect when they are set before age verification starts.</summary>
public static class AgeVerificationDebug
{
    static readonly PerGame<bool> forceGateEnabled = new(false);
    static readonly PerGame<GateEndpointConfig?> stagingGate = new(() => null);

    /// <summary>Where there is no gate, acts as if one had said that the age matters.</summary>
    public static bool ForceGateEnabled
    {
        get => forceGateEnabled.Value;
        set => forceGateEnabled.Value = value;
    }

    /// <summary>Is asked in place of the game's own gate.</summary>
    public static GateEndpointConfig? StagingGate
    {
        get => stagingGate.Value;
        set => stagingGate.Value = value;
    }
}
