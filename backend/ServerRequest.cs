/*
 * Holds one request's raw parts and works out path, text and header lookups from them at each
 * call.
 */
using System.Text;

namespace Backend;

/// <summary>A request as the server received it.</summary>
public sealed record ServerRequest(string Verb, Uri Address, byte[] Body)
{
    public IReadOnlyDictionary<string, string> Headers { get; init; } = new Dictionary<string, string>();

    /// <summary>
    /// Leaves out the query, so "/configs/a.json?content=12" still finds the endpoint
    /// "/configs/a.json".
    /// </summary>
    public string Path => Address.AbsolutePath;

    public string Text => Encoding.UTF8.GetString(Body);

    /// <summary>
    /// Scans all pairs to ignore case; without a match the default pair yields null.
    /// </summary>
    public string? Header(string name) => Headers.FirstOrDefault(header => header.Key.Equals(name, StringComparison.OrdinalIgnoreCase)).Value;
}
