namespace Kestrune.Time;

public sealed class SystemTimeProvider : TimeProvider;
