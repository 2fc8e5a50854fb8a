namespace KestRune.LiveOps;

/// <summary>What the server says about one element of a popup.</summary>
public interface IElementLayout
{
    string? Type { get; }

    /// <summary>The name of the template's component that it fills.</summary>
    string? InternalName { get; }
}
