using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

/// <summary>
/// A bundle for each of the ads' two models. They are not trained: each is a weighted sum of three numbers, plus a constant, plus
/// a value for the kind of network, and never below 0, so that a tester can work out every answer by hand.
/// </summary>
static class SampleModels
{
    const string Address = "https://ads.kestrune.example/ads/models";

    public static void Write(string folder)
    {
        // Half of what ads paid lately, and more for a player whom the server thinks valuable.
        WriteBundle(folder, "cpm_floor", constant: 0.125f, byNetwork: [0, 0.5f, 1],
            new("avg_prev_cpm_success_interstitial", 2, 0.5f), new("player_value", 0, 0.25f), new("ad_type", 0, -1));

        // Yes from 512 seconds after the last interstitial; each one seen in this session and each loss in a row put it off.
        WriteBundle(folder, "ad_timing", constant: 0, byNetwork: [-1000, 0, 0],
            new("time_since_last_interstitial_s", 512, 1 / 512f), new("total_interstitial_session", 0, -0.25f),
            new("game_end_lose_session_streak", 0, -0.5f));
    }

    static void WriteBundle(string folder, string name, float constant, float[] byNetwork, params Term[] terms)
    {
        var bundle = Directory.CreateDirectory(Path.Combine(folder, name)).FullName;
        var model = new ModelFile()
            .Input("numbers", "float", 1, terms.Length).Input("network", "int64", 1).Output(name, "float", 1, 1)
            .Weights("weights", [.. terms.Select(term => term.Weight)], terms.Length, 1).Weights("constant", [constant], 1)
            .Weights("by_network", byNetwork, byNetwork.Length)
            .Step("Gemm", "weighted", "numbers", "weights", "constant").Step("Gather", "of_network", "by_network", "network")
            .Step("Add", "sum", "weighted", "of_network").Step("Relu", name, "sum");
        File.WriteAllBytes(Path.Combine(bundle, "model.onnx"), model.ToBytes());

        var network = new { name = "network_quality", @default = 1, str_mapping = new { offline = 0, cellular = 1, wifi = 2 } };
        WriteJson(Path.Combine(bundle, "manifest.json"), new
        {
            inputs = new
            {
                numbers = new { type = "float", features = terms.Select(term => new { name = term.Feature, @default = term.Default }) },
                network = new { type = "int64", features = new[] { network } },
            },
            model_url = $"{Address}/{name}/model.onnx",
        });
        WriteJson(Path.Combine(bundle, "config.json"),
            new { manifest_url = $"{Address}/{name}/manifest.json", user_data = new { Player_Value = 4 } });
    }

    static void WriteJson(string path, object content) =>
        File.WriteAllText(path, JObject.FromObject(content).ToString(Formatting.Indented).ReplaceLineEndings("\n") + "\n");

    sealed record Term(string Feature, int Default, float Weight);
}
