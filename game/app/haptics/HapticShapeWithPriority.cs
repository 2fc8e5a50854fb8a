using KestRune.HapticFeedback;

namespace Blackjack;

public sealed record HapticShapeWithPriority(IHapticShape Shape, int Priority, int DurationInMs);
