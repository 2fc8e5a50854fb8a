using Engine;

namespace Kestrune.Platform.Extra;

/// <summary>Describes scene objects for the log.</summary>
public static class EngineObjectExtensions
{
    /// <summary>For log lines about things that may have gone.</summary>
    public static string GetEngineObjectStatus(this IPlaced? thing) => thing switch
    {
        null => "null",
        { Destroyed: true } => "dead",
        _ => "ok",
    };
}
