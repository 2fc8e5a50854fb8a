namespace KestRune.LiveOps;

/// <summary>Marks what a tool may show of a popup element, but not change.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ReadOnlyAttribute : Attribute;
