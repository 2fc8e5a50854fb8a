namespace Engine;

/// <summary>
/// Marks a field that is not copied: in the copy a list starts empty, and anything else with its default value. On a class it applies
/// to every field of that type, and the copy gets a new instance if the class has a parameterless constructor.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class StartsFreshAttribute : Attribute;
