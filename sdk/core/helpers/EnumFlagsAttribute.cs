namespace KestRune;

/// <summary>Marks a field whose value is a set of flags rather than one of them.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class EnumFlagsAttribute : Attribute;
