namespace KestRune.HapticFeedback;

/// <summary>A vibration that a device has learnt.</summary>
public interface IHapticShape;
