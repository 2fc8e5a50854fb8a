namespace KestRune.HapticFeedback;

/// <summary>Plays the haptics that have a name.</summary>
public interface IAndroidUiHaptic
{
    /// <summary>Whether they are the system's own.</summary>
    bool IsUiHapticSupported { get; }

    void TriggerHaptic(HapticType type);
}
