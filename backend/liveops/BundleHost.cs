using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Serves the published bundles, each with a manifest, and the pictures that layouts name.</summary>
public sealed class BundleHost
{
    const string Bundles = "liveops/bundles/";
    const string Pictures = "liveops/pictures/";

    readonly Dictionary<string, Lazy<byte[]>> contents = [];
    readonly Endpoints endpoints;

    internal BundleHost(Endpoints endpoints)
    {
        this.endpoints = endpoints;
        foreach (var path in Published.In(Pictures)) endpoints.Get("/" + path, () => new ServerAnswer(200, Published.Bytes(path)));
        foreach (var path in Published.In(Bundles)) Offer(Path.GetFileNameWithoutExtension(path), new(() => Packed(path)));
    }

    /// <summary>Offers another bundle, or other content under the name of a published one.</summary>
    public void Publish(string name, byte[] content) => Offer(name, new(content));

    internal static string PictureAddress(string host, string name) => $"{host}/{Pictures}{name}";

    /// <summary>A creative's "file". Games remember manifests for good, so other content has to get other addresses.</summary>
    internal JObject FileOf(string host, string name) => JObject.FromObject(new
    {
        asset_bundle = new
        {
            manifest_url = $"{host}/{Bundles}{name}.manifest?{HashOf(name)}",
            url = $"{host}/{Bundles}{name}.json?{HashOf(name)}",
        },
    });

    // A published bundle names the files of its pictures, which stay easy to look at and to change.
    static byte[] Packed(string path)
    {
        var bundle = Published.Json<JObject>(path);
        foreach (var picture in (bundle["pictures"] as JObject ?? []).Properties())
        {
            picture.Value = Convert.ToBase64String(Published.Bytes(Pictures + (string?)picture.Value));
        }

        return Encoding.UTF8.GetBytes(bundle.ToString(Newtonsoft.Json.Formatting.None));
    }

    string HashOf(string name) => Convert.ToHexStringLower(SHA256.HashData(contents[name].Value), 0, 16);

    void Offer(string name, Lazy<byte[]> content)
    {
        contents[name] = content;
        endpoints.Get($"/{Bundles}{name}.json", () => new ServerAnswer(200, content.Value));
        endpoints.Get($"/{Bundles}{name}.manifest", () => ServerAnswer.Json(new { bundles = new[] { new { name, hash = HashOf(name) } } }));
    }
}
