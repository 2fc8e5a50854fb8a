/*
 * Checks where config providers take their sections from: a file whose address the server names, a
 * packaged resource, or a second source while the first has nothing. A fake server answers both
 * the init call and the file requests and keeps what it was asked, so fetches can be counted.
 * CallServer forces a new init and lets five seconds pass for the answers. The steps of the first
 * test build on each other, so their order and their running counts belong together.
 */
using Engine;
using KestRune;
using Kestrune.Configs;
using Newtonsoft.Json;
using Tests.Sdk.Server;
using Xunit;

namespace Tests.Sdk;

public sealed class ConfigProviderTests
{
    [Fact]
    public void A_section_is_fetched_when_its_address_changes_or_its_file_is_lost()
    {
        var sections = new Dictionary<string, string> { ["first"] = """{"limit":1}""", ["second"] = "{broken" };
        var address = "https://server/files/first";
        // The answer is made anew for each request from the current address and sections, so
        // changing either one later changes what the server says. A file is found by the last part
        // of its address: ".../files/first" gives the section "first".
        var server = new FakeServer(asked => asked.Contains("/files/")
            ? (200, sections[asked.Split('/')[^1]])
            : (200, JSON.Serialize(new { token = "t", configs = new { limits = new { url = address } } })));
        using var game = HeadlessGame.Start(setup => setup with { WebHandler = server });
        using var provider = new InitSectionConfigProvider<Limits>("limits", "");
        var updates = 0;
        provider.ConfigUpdated += () => updates++;
        Assert.Null(provider.Config);
        SDKCore.InitSceneObject();
        SDKCore.GameServer.Init();
        CallServer(game);
        Assert.Equal((1, 1, 1), (provider.Config?.Limit, updates, Fetched(server)));

        // The address is the same and its file is there, so nothing is fetched and no update is
        // raised.
        CallServer(game);
        Assert.Equal((1, 1), (updates, Fetched(server)));

        // An invalid file is fetched again each time, and the last good section stays in use.
        address = "https://server/files/second";
        CallServer(game);
        CallServer(game);
        // Two calls with the broken file add two fetches, 1 + 2 = 3, but no update.
        Assert.Equal((1, 1, 3), (provider.Config?.Limit, updates, Fetched(server)));
        sections["second"] = """{"limit":2}""";
        // The address has not changed, but its file never became valid, so it is fetched a fourth
        // time and now taken over.
        CallServer(game);
        Assert.Equal((2, 2, 4), (provider.Config?.Limit, updates, Fetched(server)));

        // With the downloads gone, a new provider starts with nothing, and the call must fetch the
        // file again although its address is already known.
        Directory.Delete(FileDownloader.Instance.DownloadPath, recursive: true);
        using var nextRun = new InitSectionConfigProvider<Limits>("limits", "");
        Assert.Null(nextRun.Config);
        CallServer(game);
        Assert.Equal(2, nextRun.Config?.Limit);

        // A file of the player's is not read, however well it would fit.
        File.WriteAllText(address = Path.Combine(game.Game.Device.DataFolder, "own.json"), """{"limit":3}""");
        CallServer(game);
        Assert.Equal(2, nextRun.Config?.Limit);
    }

    [Fact]
    public void A_packaged_file_serves_until_the_server_names_another()
    {
        using var game = HeadlessGame.Start();
        // The server is not initialised here, so the section can only come from the packaged file.
        using var provider = new InitSectionConfigProvider<Dictionary<string, object?>>("adjust_config", "resources://BuiltInConfigs/adjust_config");
        Assert.True(provider.Config?.ContainsKey("android_token_remap"));
    }

    [Fact]
    public void The_second_source_serves_until_the_first_has_something()
    {
        using var game = HeadlessGame.Start();
        using var first = new RemoteConfigConfigProvider<Limits>("limits");
        using var either = new FallbackConfigProvider<Limits>(first, new CustomConfigProvider<Limits>(() => new Limits { Limit = 1 }));
        var updates = 0;
        either.ConfigUpdated += () => updates++;
        Assert.Equal(1, either.Config?.Limit);
        // The first source has been empty until now, which is why the limit was 1. Its new value
        // must replace that of the second source and raise exactly one update through the combined
        // provider.
        SDKCore.RemoteConfig.NewValuesFetched(JSON.Deserialize<Dictionary<string, object?>>("""{"limits":{"limit":2}}"""));
        Assert.Equal((2, 1), (either.Config?.Limit, updates));
    }

    static void CallServer(HeadlessGame game)
    {
        SDKCore.GameServer.ForceReinit();
        game.Run(seconds: 5);
    }

    /// <summary>
    /// Counts requests for files only; the init calls have another address.
    /// </summary>
    static int Fetched(FakeServer server) => server.Asked.Count(asked => asked.Line.Contains("/files/"));

    sealed class Limits
    {
        [JsonProperty("limit")]
        public int Limit { get; set; }
    }
}
