namespace Backend;

/// <summary>Serves the films of the game's own ads and the bundles of the ads' models, under "/ads".</summary>
public sealed class AdFiles
{
    readonly Endpoints endpoints;

    internal AdFiles(Endpoints endpoints)
    {
        this.endpoints = endpoints;
        var program = typeof(AdFiles).Assembly;
        foreach (var name in program.GetManifestResourceNames())
        {
            var path = "/" + name.Replace('\\', '/');
            if (path.StartsWith("/ads/", StringComparison.Ordinal)) endpoints.Get(path, () => Read(program.GetManifestResourceStream(name)!));
        }
    }

    /// <summary>Offers another file, or other content under the path of a published one.</summary>
    public void Publish(string path, byte[] content) => endpoints.Get(path, () => new ServerAnswer(200, content));

    static ServerAnswer Read(Stream source)
    {
        using var reader = new BinaryReader(source);
        return new ServerAnswer(200, reader.ReadBytes((int)source.Length));
    }
}
