/*
 * Loads four assemblies by name, looks through the static fields of their types by reflection and
 * fails with a list of those whose value or content can change. CanChange judges a field first by
 * how it is declared and then, if it is readonly, by its type.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using Xunit;

namespace Engine.Tests;

/// <summary>Several games run side by side in one process, so nothing that can change may belong to the process.</summary>
public class StaticFieldTests
{
    const BindingFlags StaticFields = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    [Theory]
    [InlineData("Engine")]
    [InlineData("Platform")]
    [InlineData("Sdk")]
    [InlineData("Game")]
    public void Whatever_can_change_belongs_to_a_running_game(string room)
    {
        string[] allowed = ["RunningGame.current"];
        var found = Assembly.Load(room).GetTypes()
            .Where(type => !type.Name.Contains('<'))
            .SelectMany(type => type.GetFields(StaticFields))
            .Where(CanChange)
            .Select(field => $"{field.DeclaringType!.Name}.{field.Name}")
            .Except(allowed);
        Assert.Empty(found);
    }

    static bool CanChange(FieldInfo field)
    {
        if (field.IsLiteral) return false;
        if (!field.IsInitOnly)
        {
            // Compiler-made fields such as lambda caches are let through, but the field behind a
            // settable static property is compiler-made too and does count.
            return !field.IsDefined(typeof(CompilerGeneratedAttribute)) || field.Name.EndsWith("k__BackingField", StringComparison.Ordinal);
        }

        var type = field.FieldType;
        if (type.IsArray || type.Name.StartsWith("ReadOnly", StringComparison.Ordinal)) return false;
        // Immutable collections implement the same interfaces as lists, so they must be excused
        // before the interface check.
        var fixedForGood = type.Namespace is "System.Collections.Immutable" or "System.Collections.Frozen";
        // GetInterfaces leaves out the type itself, so it is appended to catch a field declared as
        // ICollection.
        return !fixedForGood && (typeof(IList).IsAssignableFrom(type) || type.GetInterfaces().Append(type).Any(IsCollection));
    }

    static bool IsCollection(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(ICollection<>);
}
