using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using Engine;

namespace Tests.Play;

/// <summary>
/// How much one game holds. Its memory is found by following its references, since the collector's figure would also count
/// whatever else runs in the process.
/// </summary>
/// <param name="Memory">Roughly, in bytes, for each type.</param>
sealed record Footprint(Dictionary<Type, long> Memory, int Objects, int Files, long FileBytes)
{
    const int BytesOfAField = 8;

    /// <summary>The walk stops at these types, since they lead out of the game.</summary>
    static readonly Type[] Borders =
        [typeof(MemberInfo), typeof(Assembly), typeof(Module), typeof(Thread), typeof(TaskScheduler), typeof(HttpMessageHandler)];

    static readonly ConcurrentDictionary<Type, Shape?> Shapes = new();

    public long MemoryBytes => Memory.Values.Sum();

    public static Footprint Of(RunningGame game)
    {
        var files = new DirectoryInfo(game.Files.DataFolder).Parent!.GetFiles("*", SearchOption.AllDirectories);
        var objects = game.Scenes.All<Component>(alsoInactive: true).DistinctBy(static part => part.Object).Count();
        return new(MemoryOf(game), objects, files.Length, files.Sum(static file => file.Length));
    }

    /// <summary>Complains when even the least of the later days is clearly above the most of the earlier ones.</summary>
    public static void ExpectLevel(IReadOnlyList<Footprint> earlier, IReadOnlyList<Footprint> later)
    {
        Compare("bytes of memory", static day => day.MemoryBytes, allowance: 1_000_000);
        Compare("objects", static day => day.Objects, allowance: 200);
        Compare("files", static day => day.Files, allowance: 10);
        Compare("bytes in files", static day => day.FileBytes, allowance: 100_000);

        void Compare(string what, Func<Footprint, long> size, long allowance)
        {
            var (before, after) = (earlier.Max(size), later.Min(size));
            if (after <= before + allowance) return;
            throw new Fault($"{before} {what} grew to {after}. In memory: {later[^1].GrowthSince(earlier[^1])}");
        }
    }

    public string GrowthSince(Footprint before) => string.Join(", ", Memory
        .Select(kind => (Type: kind.Key, Bytes: kind.Value - before.Memory.GetValueOrDefault(kind.Key)))
        .OrderByDescending(static kind => kind.Bytes).Take(8).Select(static kind => $"{kind.Bytes:+0;-0} {kind.Type}"));

    static Dictionary<Type, long> MemoryOf(RunningGame game)
    {
        var bytes = new Dictionary<Type, long>();
        var met = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var waiting = new Stack<object?>([game]);
        while (waiting.TryPop(out var thing))
        {
            if (thing == null || Shapes.GetOrAdd(thing.GetType(), ShapeOf) is not { } shape) continue;
            var type = thing.GetType();
            if (!type.IsValueType)
            {
                if (!met.Add(thing)) continue;
                var length = thing switch { Array array => array.Length, string text => text.Length, _ => 1 };
                bytes[type] = bytes.GetValueOrDefault(type) + ((long)length * shape.Bytes);
            }

            foreach (var field in shape.Leads) waiting.Push(field.GetValue(thing));
            if (thing is not Array items || !HoldsReferences(type.GetElementType()!)) continue;
            foreach (var item in items) waiting.Push(item);
        }

        return bytes;
    }

    static Shape? ShapeOf(Type type)
    {
        if (type.Assembly == typeof(Footprint).Assembly || Borders.Any(type.IsAssignableTo)) return null;
        if (type == typeof(string)) return new(sizeof(char), []);
        if (type.IsArray) return new(RuntimeHelpers.SizeOf(type.GetElementType()!.TypeHandle), []);
        var fields = FieldsOf(type).ToArray();
        return new((fields.Length + 2) * BytesOfAField, [.. fields.Where(static field => HoldsReferences(field.FieldType))]);
    }

    static IEnumerable<FieldInfo> FieldsOf(Type? type) => type == null
        ? []
        : type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .Concat(FieldsOf(type.BaseType));

    static bool HoldsReferences(Type type) => !type.IsPrimitive && !type.IsPointer && !type.IsFunctionPointer
        && (!type.IsValueType || FieldsOf(type).Any(static field => HoldsReferences(field.FieldType)));

    /// <param name="Bytes">The size of one such thing, or of each item in it.</param>
    /// <param name="Leads">The fields that can lead to more.</param>
    sealed record Shape(int Bytes, FieldInfo[] Leads);
}
