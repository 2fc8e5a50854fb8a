/*
 * Checks how the server configuration is read, validated and overridden. The first test puts a
 * configuration among the game's resources and lets LoadDefault combine it with command line and
 * stored settings; the others deserialize small JSON texts directly. A headless game must be
 * running first, as it supplies the arguments, settings, files and log lines involved.
 */
using Engine;
using KestRune.GameServer;
using Newtonsoft.Json;
using Xunit;

namespace Tests.Sdk.Server;

public sealed class GameServerConfigTests
{
    const string AppId = "0b0f1c52-8f6e-4d3a-9a57-2f6f3c1d7e90";

    /// <summary>
    /// A stored environment beats both arguments: 0 is production and 2 development, even against
    /// --gsurl. An unknown stored number such as 7 makes the configuration invalid, whereas an
    /// unknown --server_env falls back to staging. An address must be absolute, so /mine and mine
    /// are rejected; a null url marks the invalid cases.
    /// </summary>
    [Theory]
    [InlineData("", null, "http://staging")]
    [InlineData("--server_env production", null, "http://production")]
    [InlineData("--server_env moon", null, "http://staging")]
    [InlineData("--server_env staging", 0, "http://production")]      // what is stored has the last word
    [InlineData("--gsurl http://mine", null, "http://mine")]
    [InlineData("--gsurl http://mine", 2, "http://development")]
    [InlineData("--gsurl http://mine", 7, null)]
    [InlineData("--gsurl /mine", null, null)]
    [InlineData("--gsurl mine", null, null)]
    public void A_tester_chooses_the_server(string arguments, int? stored, string? url)
    {
        using var game = HeadlessGame.Start(setup => setup with { Arguments = arguments.Split(' ') });
        // Has to be stored before LoadDefault, which chooses the environment.
        if (stored is { } environment) game.Game.Settings.SetInt(GameServerConfig.ServerEnvironmentPrefsKey, environment);
        game.Game.Resources.Add("GameServerConfig", Read($$"""
            {
                "appId": "{{AppId}}",
                "productionEnvironment": { "ServerUrl": "http://production" },
                "stagingEnvironment": { "ServerUrl": "http://staging" },
                "developmentEnvironment": { "ServerUrl": "http://development" }
            }
            """));

        var config = GameServerConfig.LoadDefault()!;
        Assert.Equal(url != null, config.Validate());
        if (url != null) Assert.Equal(url, config.ServerUrl);
    }

    /// <summary>
    /// The second id lacks its first hyphen, while text in front of a complete uuid is accepted.
    /// For valid ids the complaint is empty, and Assert.Contains then holds for whatever was
    /// logged.
    /// </summary>
    [Theory]
    [InlineData("", "AppId is not set")]
    [InlineData("0b0f1c528f6e-4d3a-9a57-2f6f3c1d7e90", "AppId does not match uuid format")]
    [InlineData(AppId, "")]
    [InlineData("blackjack-" + AppId, "")]
    public void An_app_id_holds_a_uuid(string appId, string complaint)
    {
        using var game = HeadlessGame.Start();
        Assert.Equal(complaint == "", Read($$"""{ "appId": "{{appId}}" }""").Validate());
        Assert.Contains(complaint, string.Concat(game.Lines));
    }

    [Fact]
    public void A_new_game_needs_only_its_id()
    {
        using var game = HeadlessGame.Start();
        var file = Path.Combine(game.Game.Files.DataFolder, "config.json");
        // Goes through a file and back, so the defaults must survive being written as well as
        // being left out.
        PackagedResources.Write(file, Read($$"""{ "appId": "{{AppId}}" }"""));
        var config = Read(File.ReadAllText(file));
        Assert.Equal((ServerEnvironment.Staging, "default", 1), (config.Environment, config.BuildVariant, config.AgeVerificationInitFenceSeconds));
        Assert.StartsWith($"https://{AppId}.", config.ProductionUrl);
        Assert.Equal(GameServerConfig.StagingAgeVerificationGateUrl, config.AgeVerificationGateUrl);
    }

    static GameServerConfig Read(string json) => JsonConvert.DeserializeObject<GameServerConfig>(json)!;
}
