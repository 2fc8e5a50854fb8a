namespace Engine;

/// <summary>Anything with a place in the tree of objects: an object, its transform or one of its components.</summary>
public interface IPlaced
{
    Transform Transform { get; }

    bool Destroyed { get; }
}
