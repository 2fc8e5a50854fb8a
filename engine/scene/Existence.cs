using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// Tells whether an object or component is neither null nor destroyed. A destroyed object is not null, so a null check or <c>?.</c> is not
/// enough.
/// </summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? thing) => thing is { Destroyed: false };

    public static bool Exists([NotNullWhen(true)] this Component? thing) => thing is { Destroyed: false };
}
