namespace Engine;

/// <summary>
/// Copies a whole tree of objects. What points into the tree points into the copy afterwards; what points outside, such as a
/// shared picture or another template, stays as it is.
/// </summary>
static class TreeCopy
{
    public static SceneObject Of(SceneObject original)
    {
        var twins = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyObjects(original, twins);
        var pointers = new PointerCopy(twins, keepOutsideListeners: original.Scene == null);
        foreach (var twin in twins.Values.OfType<Component>().ToArray()) pointers.Redirect(twin);
        return copy;
    }

    static SceneObject CopyObjects(SceneObject original, Dictionary<object, object> twins)
    {
        var copy = new SceneObject(original.Name, original.Transform.CopyAlone()) { Layer = original.Layer, Active = original.Active };
        twins[original] = copy;
        twins[original.Transform] = copy.Transform;
        foreach (var component in original.Components)
        {
            if (component.Destroyed) continue;
            var twin = component.ShallowCopy();
            copy.Adopt(twin);
            twins[component] = twin;
        }

        foreach (var child in original.Transform.ChildList)
        {
            if (!child.Object.Destroyed) copy.Add(CopyObjects(child.Object, twins));
        }

        return copy;
    }
}
