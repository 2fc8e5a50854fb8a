using System.Reflection;

namespace Platform;

/// <summary>Lists every <see cref="Answer{T}"/> of the stand-ins.</summary>
public static class Answers
{
    /// <summary>Each with the name of the stand-in that gives it.</summary>
    public static IEnumerable<(string Service, IAnswer Answer)> All =>
        from type in typeof(Answers).Assembly.GetTypes()
        from kept in type.GetFields(BindingFlags.Public | BindingFlags.Static)
        where kept.FieldType.IsAssignableTo(typeof(IAnswer))
        orderby type.Name
        select (type.Name, (IAnswer)kept.GetValue(null)!);
}
