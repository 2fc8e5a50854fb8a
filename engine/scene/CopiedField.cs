using System.Reflection;

namespace Engine;

/// <summary>A field that may hold a reference, and so has to be redirected when its owner is copied.</summary>
sealed record CopiedField(FieldInfo Field, bool StartsFresh, bool IsEvent)
{
    public const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    // Cached, because reflecting over a type's fields is the slowest part of a copy.
    static readonly PerGame<Dictionary<Type, CopiedField[]>> known = new(() => []);

    /// <summary>The fields of a type and of its base types, up to <see cref="Component"/>.</summary>
    public static CopiedField[] Of(Type type)
    {
        if (known.Value.TryGetValue(type, out var fields)) return fields;
        return known.Value[type] = Find(type).ToArray();
    }

    static IEnumerable<CopiedField> Find(Type? type)
    {
        for (; type != null && type != typeof(Component) && type != typeof(object); type = type.BaseType)
        {
            foreach (var field in type.GetFields(OwnFields))
            {
                var startsFresh = field.IsDefined(typeof(StartsFreshAttribute));
                if (startsFresh || MayPoint(field.FieldType)) yield return new(field, startsFresh, type.GetEvent(field.Name, OwnFields) != null);
            }
        }
    }

    static bool MayPoint(Type type) =>
        type.IsValueType
            ? !type.IsPrimitive && !type.IsEnum && type.GetFields(OwnFields).Any(field => MayPoint(field.FieldType))
            : type != typeof(string);
}
