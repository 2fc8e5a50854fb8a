namespace Platform;

/// <summary>The server on this machine that answers for all of the game's services in a plain start.</summary>
public static class OwnServer
{
    public static readonly Answer<string> Host =
        new("own_server", "one server for every service but the game server's calls; the game's own, unless others are named", () => "");

    /// <summary>Without a trailing slash; empty when the packaged addresses are used.</summary>
    public static string Address => Host.Value.TrimEnd('/');

    /// <summary>The same path on the game's own server, if there is one.</summary>
    public static string InPlaceOf(string url)
    {
        if (Address == "" || !Uri.TryCreate(url, UriKind.Absolute, out var packaged)) return url;
        return packaged.PathAndQuery == "/" && !url.EndsWith('/') ? Address : Address + packaged.PathAndQuery;
    }
}
