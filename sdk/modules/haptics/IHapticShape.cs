namespace KestRune.HapticFeedback;

/// <summary>A vibration that is registered with the device.</summary>
public interface IHapticShape;
