using System.Text;

namespace Backend;

/// <summary>A request as the server received it.</summary>
public sealed record ServerRequest(string Verb, Uri Address, byte[] Body)
{
    public string Path => Address.AbsolutePath;

    public string Text => Encoding.UTF8.GetString(Body);
}
