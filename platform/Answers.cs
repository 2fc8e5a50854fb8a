using System.Reflection;

namespace Platform;

/// <summary>All that the system can be asked here.</summary>
public static class Answers
{
    /// <summary>The launch arguments that choose other answers, such as "--locale".</summary>
    public static IEnumerable<string> Arguments =>
        typeof(Answers).Assembly.GetTypes()
            .SelectMany(static type => type.GetFields(BindingFlags.Public | BindingFlags.Static))
            .Where(static kept => kept.FieldType.IsGenericType && kept.FieldType.GetGenericTypeDefinition() == typeof(Answer<>))
            .Select(static kept => kept.GetValue(null)!.ToString()!);
}
