namespace Engine;

/// <summary>
/// Marks a field that a copy does not take over: a list starts empty, everything else as none. On a class it does the same
/// for every field of that kind, but a copy gets a new one where the class can be made without arguments.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class StartsFreshAttribute : Attribute;
