using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Larger pieces of configuration. An init call names their addresses, and the game loads those that it doesn't have.</summary>
public sealed class Configs
{
    readonly Endpoints endpoints;
    readonly SortedDictionary<string, string> paths = new(StringComparer.Ordinal);
    readonly Dictionary<string, Func<string>> changing = [];

    internal Configs(Endpoints endpoints)
    {
        this.endpoints = endpoints;
        foreach (var (name, json) in Published.Configs) Publish(name, json);
    }

    public void Publish(string name, string json)
    {
        changing.Remove(name);
        Serve(name, json);
    }

    /// <summary>A piece that is written anew for each init call.</summary>
    internal void PublishChanging(string name, Func<string> json) => changing[name] = json;

    internal JObject AddressesAt(Uri server)
    {
        foreach (var (name, json) in changing) Serve(name, json());
        return new(paths.Select(config => new JProperty(config.Key, new JObject { ["url"] = new Uri(server, config.Value).AbsoluteUri })));
    }

    void Serve(string name, string json)
    {
        var path = $"/configs/{name}.json";
        var body = Encoding.UTF8.GetBytes(json);
        endpoints.Get(path, () => new ServerAnswer(200, body));

        // Games keep a file for good under its address, so new content needs a new one.
        paths[name] = $"{path}?content={Convert.ToHexStringLower(SHA256.HashData(body))[..16]}";
    }
}
