namespace KestRune;

/// <summary>
/// Marks a record that makes sense without its neighbours: a list or map of them only loses those that cannot be read. Any other list is read
/// as a whole or not at all, since what is left of it could mean something else.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class StandsForItselfAttribute : Attribute
{
    internal static bool Marks(Type? record) => record?.IsDefined(typeof(StandsForItselfAttribute), inherit: false) == true;
}
