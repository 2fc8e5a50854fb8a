using System.Text;
using Backend;
using Newtonsoft.Json.Linq;
using Xunit;

namespace Tests.Backend;

public sealed class LocalServerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("server-").FullName;

    string PlayersFile => Path.Combine(folder, "players.json");

    [Fact]
    public async Task Over_the_network_a_game_registers_loads_a_config_and_sees_a_broken_line()
    {
        var server = new LocalServer();
        using var port = ServerPort.Open(server);
        using var second = ServerPort.Open(server);
        Assert.NotEqual(port.Address, second.Address);

        using var game = new HttpClient { BaseAddress = new Uri(port.Address) };
        var welcome = await Install(game);
        var config = (string?)welcome["configs"]?["products"]?["url"];
        Assert.NotNull(JObject.Parse(await game.GetStringAsync(config))["products"]);

        server.Disturb("/install_init", Trouble.LostAnswer);
        await Assert.ThrowsAsync<HttpRequestException>(() => Install(game));
        Assert.Equal((string?)welcome["account"]?["public_id"], (string?)(await Install(game))["account"]?["public_id"]);
    }

    [Fact]
    public void What_players_own_outlives_the_server()
    {
        var server = new LocalServer(PlayersFile);
        var player = server.Players.Register("an install");
        var reward = server.Rewards.Grant(player, new Reward("coins", 500), transactionId: "bought");

        var known = new LocalServer(PlayersFile).Players.WithToken(player.Token);
        Assert.Equal((reward.Id, 500, "bought"), (known!.Rewards[0].Id, known.Rewards[0].Reward.Quantity, known.Rewards[0].TransactionId));
    }

    [Fact]
    public void An_unreadable_file_is_kept_aside_and_the_server_starts()
    {
        File.WriteAllText(PlayersFile, "[{");
        Assert.Empty(new LocalServer(PlayersFile).Players.All);
        Assert.Equal("[{", File.ReadAllText(PlayersFile + ".unreadable"));
    }

    [Fact]
    public void A_server_with_a_damaged_file_knows_its_players_and_gives_no_id_twice()
    {
        var server = new LocalServer(PlayersFile);
        var lost = server.Rewards.Grant(server.Players.Register("an install"), new Reward("coins", 500));
        File.WriteAllText(PlayersFile, "");
        while (DateTimeOffset.UtcNow.ToUnixTimeMilliseconds() <= lost.Id) Thread.Yield();

        var next = new LocalServer(PlayersFile);
        Assert.True(next.Rewards.Grant(Assert.Single(next.Players.All), new Reward("coins", 1)).Id > lost.Id);
    }

    [Theory]
    [InlineData(10, "https://some.page.example", 403)]
    [InlineData(1_000, null, 422)]
    [InlineData(5_000_000, null, 413)]
    public async Task Web_pages_and_whoever_sends_too_much_leave_nothing_behind(int idLength, string? origin, int status)
    {
        var server = new LocalServer();
        using var port = ServerPort.Open(server);
        using var stranger = new System.Net.Sockets.TcpClient("localhost", new Uri(port.Address).Port);
        var body = $$"""{"install_id":"{{new string('x', idLength)}}"}""";
        var head = $"POST /api/v4/install_init HTTP/1.1\r\nHost: {new Uri(port.Address).Authority}\r\nContent-Length: {body.Length}\r\n"
            + (origin == null ? "\r\n" : $"Origin: {origin}\r\n\r\n");
        stranger.GetStream().Write(Encoding.UTF8.GetBytes(head + body[..Math.Min(body.Length, 2_000)]));

        Assert.StartsWith($"HTTP/1.1 {status}", await new StreamReader(stranger.GetStream()).ReadLineAsync());
        Assert.Empty(server.Players.All);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    static async Task<JObject> Install(HttpClient game)
    {
        using var body = new StringContent("""{"install_id": "an install"}""", Encoding.UTF8, "application/json");
        using var answer = await game.PostAsync("/api/v4/install_init", body);
        return JObject.Parse(await answer.Content.ReadAsStringAsync());
    }
}
