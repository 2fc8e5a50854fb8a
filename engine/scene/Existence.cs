using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// Tells what is still there from what was destroyed or never was. A destroyed object is not null, so neither a test for
/// null nor <c>?.</c> sees it.
/// </summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this SceneObject? thing) => thing is { Destroyed: false };

    public static bool Exists([NotNullWhen(true)] this Component? thing) => thing is { Destroyed: false };
}
