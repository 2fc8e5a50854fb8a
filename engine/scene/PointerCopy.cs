using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Gives the fields of a copied component their own lists and lets them point to the copies of what they pointed to.</summary>
sealed class PointerCopy
{
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    readonly Dictionary<object, object> twins;
    readonly bool keepOutsideListeners;

    public PointerCopy(Dictionary<object, object> twins, bool keepOutsideListeners)
    {
        this.twins = twins;
        this.keepOutsideListeners = keepOutsideListeners;
    }

    public void Redirect(object copy)
    {
        for (var type = copy.GetType(); type != null && type != typeof(Component) && type != typeof(object); type = type.BaseType)
        {
            foreach (var field in type.GetFields(OwnFields))
            {
                if (field.FieldType.IsPrimitive || field.FieldType.IsEnum || field.FieldType == typeof(string)) continue;
                var old = field.GetValue(copy);
                var now = field.IsDefined(typeof(StartsFreshAttribute)) ? Fresh(old) : TwinOf(old);
                if (!ReferenceEquals(old, now)) field.SetValue(copy, now);
            }
        }
    }

    static object? Fresh(object? old) => old is ICollection and not Array ? Activator.CreateInstance(old.GetType()) : null;

    object? TwinOf(object? old)
    {
        if (old == null) return null;
        if (twins.TryGetValue(old, out var twin)) return twin;
        return old switch
        {
            SceneObject or Component or Transform or string => old,
            Delegate listeners => Redirected(listeners),
            Array array => Remembered(old, Copied(array)),
            IDictionary map => Remembered(old, Copied(map)),
            IList list when list.GetType().IsGenericType => Remembered(old, Copied(list)),
            ICollection other when IsQueueOrSet(other.GetType()) => Remembered(old, CopiedByConstructor(other)),
            _ when old.GetType().IsDefined(typeof(PartOfOwnerAttribute)) => OwnCopy(old),
            _ when old.GetType().IsValueType => WithRedirectedFields(old),
            _ => old,
        };
    }

    static bool IsQueueOrSet(Type type) =>
        type.IsGenericType && (type.GetGenericTypeDefinition() == typeof(Queue<>) || type.GetGenericTypeDefinition() == typeof(Stack<>));

    object Remembered(object old, object copy) => twins[old] = copy;

    Array Copied(Array array)
    {
        var copy = (Array)array.Clone();
        if (copy.Rank != 1 || array.GetType().GetElementType()!.IsPrimitive) return copy;
        for (var i = 0; i < copy.Length; i++) copy.SetValue(TwinOf(array.GetValue(i)), i);
        return copy;
    }

    IDictionary Copied(IDictionary map)
    {
        var copy = (IDictionary)Activator.CreateInstance(map.GetType())!;
        foreach (DictionaryEntry entry in map) copy.Add(TwinOf(entry.Key)!, TwinOf(entry.Value));
        return copy;
    }

    object Copied(IList list)
    {
        if (list.IsReadOnly || list.IsFixedSize) return list;
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list) copy.Add(TwinOf(item));
        return copy;
    }

    object CopiedByConstructor(ICollection items)
    {
        var type = items.GetType();
        var element = type.GetGenericArguments()[0];
        var twinsOfItems = Array.CreateInstance(element, items.Count);
        var i = 0;
        foreach (var item in items) twinsOfItems.SetValue(TwinOf(item), i++);
        if (type.GetGenericTypeDefinition() == typeof(Stack<>)) Array.Reverse(twinsOfItems);
        return Activator.CreateInstance(type, twinsOfItems)!;
    }

    object OwnCopy(object old)
    {
        var copy = RuntimeHelpers.GetUninitializedObject(old.GetType());
        twins[old] = copy;
        for (var type = old.GetType(); type != null && type != typeof(object); type = type.BaseType)
        {
            foreach (var field in type.GetFields(OwnFields)) field.SetValue(copy, field.GetValue(old));
        }

        Redirect(copy);
        return copy;
    }

    object WithRedirectedFields(object value)
    {
        if (value.GetType().IsPrimitive || value.GetType().Namespace?.StartsWith("System", StringComparison.Ordinal) == true) return value;
        Redirect(value);
        return value;
    }

    Delegate? Redirected(Delegate listeners)
    {
        Delegate? kept = null;
        foreach (var listener in listeners.GetInvocationList())
        {
            if (Redirected(listener.Target) is { } target) kept = Delegate.Combine(kept, Delegate.CreateDelegate(listener.GetType(), target, listener.Method));
            else if (listener.Target == null || keepOutsideListeners) kept = Delegate.Combine(kept, listener);
        }

        return kept;
    }

    /// <summary>The copy that stands for the target of a listener; none when nothing about it lies in the tree.</summary>
    object? Redirected(object? target)
    {
        if (target == null) return null;
        if (twins.TryGetValue(target, out var twin)) return twin;
        if (!target.GetType().IsDefined(typeof(CompilerGeneratedAttribute))) return null;

        // A lambda keeps what it uses in an object of its own; it belongs to the tree when any of that does.
        var captured = target.GetType().GetFields(OwnFields).Select(field => field.GetValue(target)).ToArray();
        return captured.Length == 0 || captured.Any(BelongsToTree) ? OwnCopy(target) : null;
    }

    bool BelongsToTree(object? captured) =>
        captured != null && (twins.ContainsKey(captured)
            || (captured.GetType().IsDefined(typeof(CompilerGeneratedAttribute)) && Redirected(captured) != null));
}
