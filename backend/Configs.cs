using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Larger pieces of configuration. An init call names their addresses, and the game loads those that it doesn't have.</summary>
public sealed class Configs
{
    readonly Endpoints endpoints;
    readonly SortedDictionary<string, string> paths = new(StringComparer.Ordinal);

    internal Configs(Endpoints endpoints)
    {
        this.endpoints = endpoints;
        foreach (var (name, json) in Published.Configs) Publish(name, json);
    }

    public void Publish(string name, string json)
    {
        var path = $"/configs/{name}.json";
        var body = Encoding.UTF8.GetBytes(json);
        endpoints.Get(path, () => new ServerAnswer(200, body));

        // Games keep a file for good under its address, so new content needs a new one.
        paths[name] = $"{path}?content={Convert.ToHexStringLower(SHA256.HashData(body))[..16]}";
    }

    internal JObject AddressesAt(Uri server) =>
        new(paths.Select(config => new JProperty(config.Key, new JObject { ["url"] = new Uri(server, config.Value).AbsoluteUri })));
}
