/*
 * Replaces, field by field, what a copied object still shares with its original. Redirect reads
 * the fields that CopiedField.Of lists and swaps each value for what Fresh, TwinOf or Redirected
 * returns; TwinOf calls itself for the contents of collections, and OwnCopy leads back to
 * Redirect. All of them share the map from originals to copies, which grows on the way. The copied
 * objects, components and transforms must be in that map before Redirect is called, since an
 * unknown one counts as outside the tree and stays as it is.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Fixes up the fields of a copied component: it gets its own lists, and references into the tree point to the copies.</summary>
sealed class PointerCopy
{
    /// <summary>Collections of the base library that are filled through their constructor.</summary>
    static readonly Type[] FilledWhenMade = [typeof(Queue<>), typeof(Stack<>), typeof(HashSet<>), typeof(SortedSet<>), typeof(LinkedList<>)];

    /// <summary>
    /// The caller's own dictionary, not a copy of it, so whatever is added here is seen by everyone
    /// who holds it.
    /// </summary>
    readonly Dictionary<object, object> twins;
    /// <summary>
    /// Ends the search in BelongsToTree when captured objects refer to each other in a circle. It
    /// compares by reference, so that two equal objects are both searched.
    /// </summary>
    readonly HashSet<object> lookedAt = new(ReferenceEqualityComparer.Instance);
    readonly bool keepOutsideListeners;

    public PointerCopy(Dictionary<object, object> twins, bool keepOutsideListeners)
    {
        this.twins = twins;
        this.keepOutsideListeners = keepOutsideListeners;
    }

    public void Redirect(object copy)
    {
        foreach (var (field, startsFresh, isEvent) in CopiedField.Of(copy.GetType()))
        {
            var old = field.GetValue(copy);
            var now = startsFresh ? Fresh(old) : old is Delegate calls ? Redirected(calls, isEvent) : TwinOf(old);
            if (!ReferenceEquals(old, now)) field.SetValue(copy, now);
        }
    }

    /// <summary>
    /// An array or a value that is no ICollection gives null, which SetValue turns into the default
    /// value if the field is a struct.
    /// </summary>
    static object? Fresh(object? old) => old is ICollection and not Array ? Activator.CreateInstance(old.GetType()) : null;

    /// <summary>
    /// Without a public constructor that takes no arguments the result is null; a Routine is such a
    /// case, so the copy holds none.
    /// </summary>
    static object? FreshOfKind(Type type) => type.GetConstructor(Type.EmptyTypes) == null ? null : Activator.CreateInstance(type);

    object? TwinOf(object? old)
    {
        if (old == null) return null;
        // This comes before the choice by type, so that two fields that share one list also share
        // its copy.
        if (twins.TryGetValue(old, out var twin)) return twin;
        // The first matching arm decides, so a collection is copied as one whatever attributes its
        // class has.
        return old switch
        {
            SceneObject or Component or Transform or string => old,
            Delegate calls => Redirected(calls, isEvent: false),
            Array array => Remembered(old, Copied(array)),
            IDictionary map => Remembered(old, Copied(map)),
            IList list when list.GetType().IsGenericType => Remembered(old, Copied(list)),
            IEnumerable items when IsFilledWhenMade(items.GetType()) => Remembered(old, CopiedByConstructor(items)),
            CancellationTokenSource => Remembered(old, new CancellationTokenSource()),
            _ when old.GetType().IsDefined(typeof(StartsFreshAttribute)) => FreshOfKind(old.GetType()) is { } fresh ? Remembered(old, fresh) : null,
            _ when old.GetType().IsDefined(typeof(PartOfOwnerAttribute)) => OwnCopy(old),
            _ when old.GetType().IsValueType => WithRedirectedFields(old),

            // A nested lambda, or one in a loop, reaches its variables through the closure of the outer one.
            not (IEnumerable or IEnumerator) => Redirected(old) ?? old,
            _ => old,
        };
    }

    static bool IsFilledWhenMade(Type type) => type.IsGenericType && FilledWhenMade.Contains(type.GetGenericTypeDefinition());

    /// <summary>A map or set that ignores case goes on doing so.</summary>
    static object Made(Type type, object old, params object[] arguments) =>
        Activator.CreateInstance(type, type.GetProperty("Comparer")?.GetValue(old) is { } comparer ? [.. arguments, comparer] : arguments)!;

    object Remembered(object old, object copy) => twins[old] = copy;

    Array Copied(Array array)
    {
        var copy = (Array)array.Clone();
        // The clone of an int[] is already complete. An array with several dimensions keeps its
        // elements as they are.
        if (copy.Rank != 1 || array.GetType().GetElementType()!.IsPrimitive) return copy;
        for (var i = 0; i < copy.Length; i++) copy.SetValue(TwinOf(array.GetValue(i)), i);
        return copy;
    }

    IDictionary Copied(IDictionary map)
    {
        var copy = (IDictionary)Made(map.GetType(), map);
        foreach (DictionaryEntry entry in map) copy.Add(TwinOf(entry.Key)!, TwinOf(entry.Value));
        return copy;
    }

    object Copied(IList list)
    {
        // Such a list cannot be filled through Add, so copy and original share it.
        if (list.IsReadOnly || list.IsFixedSize) return list;
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list) copy.Add(TwinOf(item));
        return copy;
    }

    object CopiedByConstructor(IEnumerable items)
    {
        var type = items.GetType();
        var found = items.Cast<object?>().Select(TwinOf).ToArray();
        // A stack lists its top first but is filled from the bottom: pushed 1, 2, 3 it yields 3,
        // 2, 1, and only reversed does 3 end on top again.
        if (type.GetGenericTypeDefinition() == typeof(Stack<>)) Array.Reverse(found);
        // The constructor wants a sequence of the exact element type, which an object[] is not for
        // a Queue<int>.
        var typed = Array.CreateInstance(type.GetGenericArguments()[0], found.Length);
        found.CopyTo(typed, 0);
        return Made(type, items, typed);
    }

    object OwnCopy(object old)
    {
        var copy = RuntimeHelpers.GetUninitializedObject(old.GetType());
        // Registered before its fields are followed, so that an object that leads back to itself
        // finds this copy instead of recursing without end.
        twins[old] = copy;
        // GetFields leaves out the private fields of base classes, so each class in the chain is
        // asked in turn.
        for (var type = old.GetType(); type != null && type != typeof(object); type = type.BaseType)
        {
            foreach (var field in type.GetFields(CopiedField.OwnFields)) field.SetValue(copy, field.GetValue(old));
        }

        Redirect(copy);
        return copy;
    }

    object WithRedirectedFields(object value)
    {
        var ofTheSystem = value.GetType().Namespace?.StartsWith("System", StringComparison.Ordinal) == true;
        // An enum or a DateTime goes back untouched, while a tuple goes on because its items may
        // refer into the tree.
        if (value.GetType().IsEnum || (ofTheSystem && value is not ITuple)) return value;
        Redirect(value);
        return value;
    }

    /// <summary>
    /// Redirects a delegate to the copies. Listeners from outside the tree subscribed to the original, so a copied event drops them.
    /// </summary>
    Delegate? Redirected(Delegate calls, bool isEvent)
    {
        Delegate? kept = null;
        foreach (var call in calls.GetInvocationList())
        {
            // The list is rebuilt call by call, which keeps the order of the listeners. If none is
            // kept, the result is null.
            if (Redirected(call.Target) is { } target) kept = Delegate.Combine(kept, Delegate.CreateDelegate(call.GetType(), target, call.Method));
            else if (!isEvent || keepOutsideListeners || UsesNothing(call)) kept = Delegate.Combine(kept, call);
        }

        return kept;
    }

    /// <summary>
    /// True for a static method, which has no target, and for a lambda that captures nothing, whose
    /// generated class has no fields to show.
    /// </summary>
    static bool UsesNothing(Delegate call) =>
        call.Target?.GetType() is not { } type
        || (type.IsDefined(typeof(CompilerGeneratedAttribute)) && type.GetFields(CopiedField.OwnFields).Length == 0);

    /// <summary>The copy of a delegate's target; null when the target has nothing to do with the copied tree.</summary>
    object? Redirected(object? target)
    {
        if (target == null) return null;
        if (twins.TryGetValue(target, out var twin)) return twin;
        if (!target.GetType().IsDefined(typeof(CompilerGeneratedAttribute))) return null;

        // A lambda's closure counts as part of the tree when anything that it captures does.
        lookedAt.Clear();
        // OwnCopy records the closure, so two lambdas that share a variable still share it after
        // copying.
        return BelongsToTree(target) ? OwnCopy(target) : null;
    }

    /// <summary>
    /// Structs are not remembered as visited, since each read boxes them anew. Objects of ordinary
    /// classes are not searched, so a reference held inside one does not count.
    /// </summary>
    bool BelongsToTree(object? used) => used switch
    {
        null or string => false,
        _ when twins.ContainsKey(used) => true,
        SceneObject or Component or Transform => false,
        _ when !used.GetType().IsValueType && !lookedAt.Add(used) => false,
        Delegate calls => Array.Exists(calls.GetInvocationList(), call => BelongsToTree(call.Target)),
        ITuple or DictionaryEntry => used.GetType().GetFields(CopiedField.OwnFields).Any(field => BelongsToTree(field.GetValue(used))),
        Array or IDictionary or IList => ((IEnumerable)used).Cast<object?>().Any(BelongsToTree),
        _ when used.GetType().IsDefined(typeof(CompilerGeneratedAttribute)) =>
            used.GetType().GetFields(CopiedField.OwnFields).Any(field => BelongsToTree(field.GetValue(used))),
        _ => false,
    };
}
