namespace Engine;

/// <summary>Marks a field that a copy does not take over: a list starts empty, everything else as none.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StartsFreshAttribute : Attribute;
