using KestRune.HapticFeedback;

namespace Blackjack;

/// <summary>A vibration pattern with its priority and its length.</summary>
public sealed record HapticShapeWithPriority(IHapticShape Shape, int Priority, int DurationInMs);
