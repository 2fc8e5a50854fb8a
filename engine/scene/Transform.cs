using System.Numerics;

namespace Engine;

/// <summary>
/// An object's position, rotation and scale within its parent, and its place in the tree. x is right, y up, z towards the viewer.
/// </summary>
public class Transform : IPlaced
{
    readonly List<Transform> children = [];
    Vector3 localPosition;
    Quaternion localRotation = Quaternion.Identity;
    Vector3 localScale = Vector3.One;
    Matrix4x4 world = Matrix4x4.Identity;
    bool moved = true;

    public SceneObject Object { get; internal set; } = null!;

    Transform IPlaced.Transform => this;

    bool IPlaced.Destroyed => Object.Destroyed;

    public Transform? Parent { get; private set; }

    /// <summary>The children in order, including those destroyed in this frame; <see cref="LivingChildren"/> leaves those out.</summary>
    public IReadOnlyList<Transform> Children => children;

    /// <summary>The same; walking the list itself allocates nothing.</summary>
    internal List<Transform> ChildList => children;

    public IEnumerable<Transform> LivingChildren => children.Where(static child => !child.Object.Destroyed);

    public int ChildCount
    {
        get
        {
            var count = 0;
            foreach (var child in children)
            {
                if (!child.Object.Destroyed) count++;
            }

            return count;
        }
    }

    public virtual Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value) return;
            localPosition = value;
            Moved();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value) return;
            localRotation = value;
            Moved();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value) return;
            localScale = value;
            Moved();
        }
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get => Parent == null ? localRotation : Quaternion.Normalize(Parent.Rotation * localRotation);
        set => LocalRotation = Parent == null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    /// <summary>Local to world, for row vectors.</summary>
    public Matrix4x4 World
    {
        get
        {
            if (!moved) return world;
            moved = false;
            var local = Matrix4x4.CreateScale(localScale)
                * Matrix4x4.CreateFromQuaternion(localRotation)
                * Matrix4x4.CreateTranslation(LocalPosition);
            world = Parent == null ? local : local * Parent.World;
            return world;
        }
    }

    /// <summary>The place among the living children of the parent.</summary>
    public int SiblingIndex
    {
        get
        {
            var index = 0;
            for (var i = 0; Parent != null && Parent.children[i] != this; i++)
            {
                if (!Parent.children[i].Object.Destroyed) index++;
            }

            return index;
        }
        set
        {
            if (Parent == null) return;
            var siblings = Parent.children;
            siblings.Remove(this);
            var place = 0;
            for (var before = value; place < siblings.Count && before > 0; place++)
            {
                if (!siblings[place].Object.Destroyed) before--;
            }

            siblings.Insert(place, this);
            Parent.ChildrenChanged();
        }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World);

    public Vector3 ToLocal(Vector3 inWorld) =>
        Matrix4x4.Invert(World, out var back) ? Vector3.Transform(inWorld, back) : Vector3.Zero;

    /// <summary>Moves the object below another one, or to the top of its scene, keeping either its place in the world or its local values.</summary>
    public void SetParent(Transform? parent, bool keepPlace = true)
    {
        if (parent == Parent) return;
        var (position, rotation, scale) = (Position, Rotation, WorldScale);
        var scene = parent?.Object.Scene ?? Object.Scene;
        Leave();
        Parent = parent;
        if (parent != null)
        {
            parent.children.Add(this);
            parent.ChildrenChanged();
        }
        else
        {
            scene?.Welcome(Object);
        }

        Moved();
        if (keepPlace)
        {
            Position = position;
            Rotation = rotation;
            var above = parent?.WorldScale ?? Vector3.One;
            LocalScale = new(Part(scale.X, above.X), Part(scale.Y, above.Y), Part(scale.Z, above.Z));
        }

        // A child of a destroyed object is destroyed with it.
        if (parent is { Object.Destroyed: true }) Object.MarkDestroyed();
        scene?.Callbacks.Moved(Object, scene);

        static float Part(float own, float above) => above == 0 ? 1 : own / above;
    }

    /// <summary>Turns the forward side towards a point.</summary>
    public void LookAt(Vector3 point)
    {
        var away = point - Position;
        if (away.LengthSquared() < 1e-12f) return;
        var forward = Vector3.Normalize(away);
        var side = Vector3.Cross(Vector3.UnitY, forward);
        side = side.LengthSquared() < 1e-12f ? Vector3.UnitX : Vector3.Normalize(side);
        var up = Vector3.Cross(forward, side);
        Rotation = Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            side.X, side.Y, side.Z, 0, up.X, up.Y, up.Z, 0, forward.X, forward.Y, forward.Z, 0, 0, 0, 0, 1));
    }

    public Vector3 WorldScale => Parent == null ? localScale : localScale * Parent.WorldScale;

    /// <summary>Marks the world positions of everything below as out of date.</summary>
    protected internal virtual void Moved()
    {
        if (moved) return; // Then everything below is marked too: whoever is placed anew asks its parent first.
        moved = true;
        foreach (var child in children) child.Moved();
    }

    protected virtual void ChildrenChanged()
    {
    }

    /// <summary>A fresh transform of the same kind with the same values, in no tree.</summary>
    internal Transform CopyAlone()
    {
        var copy = NewOfSameKind();
        copy.localPosition = localPosition;
        copy.localRotation = localRotation;
        copy.localScale = localScale;
        CopyTo(copy);
        return copy;
    }

    internal void Leave()
    {
        if (Parent == null)
        {
            Object.Scene?.Forget(Object);
            return;
        }

        Parent.children.Remove(this);
        Parent.ChildrenChanged();
        Parent = null;
    }

    protected virtual Transform NewOfSameKind() => new();

    protected virtual void CopyTo(Transform copy)
    {
    }
}
