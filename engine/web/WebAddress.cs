using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Tells the addresses of servers from paths on this machine, and from every other text.</summary>
public static class WebAddress
{
    public static bool IsOne([NotNullWhen(true)] string? text) => Parse(text) != null;

    /// <summary>Null unless the text is an absolute http or https address.</summary>
    public static Uri? Parse(string? text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https" ? address : null;
}
