/*
 * Checks the local server as games and strangers meet it, and what it keeps on disk. Some tests
 * open a ServerPort and talk HTTP to it; the others call Answer or the server's stores directly. A
 * restart is a second LocalServer over the same PlayersFile, whose folder also holds the push
 * tokens and support requests. Several tests damage one of these files between two servers and
 * look at what the second one knows.
 */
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
        // One server can be open on two ports at once, each with an address of its own.
        Assert.NotEqual(port.Address, second.Address);

        using var game = new HttpClient { BaseAddress = new Uri(port.Address) };
        var welcome = await Install(game);
        var config = (string?)welcome["configs"]?["products"]?["url"];
        Assert.NotNull(JObject.Parse(await game.GetStringAsync(config))["products"]);

        // The trouble hits one request only: the next Install gets through. It must return the
        // same public_id, because a game that lost the answer asks again with the same install id
        // and may not become a second player.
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

        // The first server is never closed, so Register and Grant must have written the file by
        // the time they return.
        var known = new LocalServer(PlayersFile).Players.WithToken(player.Token);
        Assert.Equal((reward.Id, 500, "bought"), (known!.Rewards[0].Id, known.Rewards[0].Reward.Quantity, known.Rewards[0].TransactionId));
    }

    [Fact]
    public void An_unreadable_file_is_kept_aside_and_the_server_starts()
    {
        // No server has saved players here, so there is no backup to fall back on and the list
        // starts empty. The second damaged file gets a number in its name instead of overwriting
        // the first.
        foreach (var content in new[] { "[{", "[[" })
        {
            File.WriteAllText(PlayersFile, content);
            Assert.Empty(new LocalServer(PlayersFile).Players.All);
        }

        Assert.Equal(("[{", "[["), (File.ReadAllText(PlayersFile + ".unreadable"), File.ReadAllText(PlayersFile + ".unreadable2")));
    }

    /// <summary>
    /// Each hole is a JSONPath into the file's top array. The file stays valid JSON with a null in
    /// it, so a parser alone does not notice; the server has to check what it has read.
    /// </summary>
    [Theory]
    [InlineData("players.json", "[0]")]
    [InlineData("players.json", "[0].InstallId")]
    [InlineData("players.json", "[0].Rewards")]
    [InlineData("players.json", "[0].Rewards[0]")]
    [InlineData("players.json", "[0].Rewards[0].reward")]
    [InlineData("players.json", "[0].Purchases")]
    [InlineData("players.json", "[0].Purchases.Bought")]
    [InlineData("players.json", "[0].Purchases.Unpaid['chips.stack']")]
    [InlineData("push_tokens.json", "[0]")]
    [InlineData("support_requests.json", "[0]")]
    [InlineData("support_requests.json", "[0].Message")]
    public async Task A_file_with_a_hole_is_reported_and_its_backup_is_read(string name, string hole)
    {
        var server = new LocalServer(PlayersFile);
        var player = server.Players.Register("an install");
        server.Rewards.Grant(player, new Reward("coins", 500));
        // This creates the entry under Purchases.Unpaid that one of the holes replaces; without it
        // SelectToken would find nothing.
        await Post(server, "/api/v4/payments/intent", $$"""{"token":"{{player.Token}}","product_id":102,"store_product_id":"chips.stack"}""");
        // Two entries go into each list and only the first is asserted, so a backup that is one
        // save behind still passes.
        foreach (var id in "ab")
        {
            await Post(server, "/api/push_tokens/submit", $$"""{"install_id":"{{id}}","permission_level":"granted"}""");
            await Post(server, "/api/support/requests", $$"""{"key":"{{id}}","message":"Hello"}""");
        }

        var file = Path.Combine(folder, name);
        var content = JArray.Parse(File.ReadAllText(file));
        content.SelectToken(hole)!.Replace(JValue.CreateNull());
        File.WriteAllText(file, content.ToString());

        var warnings = new List<string>();
        server = new LocalServer(PlayersFile, warn: warnings.Add);
        // Exactly one warning may come, since only one file is damaged; it names where the bad
        // file was put.
        Assert.Contains(file + ".unreadable", Assert.Single(warnings));
        Assert.Equal(500, server.Players.All[0].Rewards[0].Reward.Quantity);
        Assert.Equal(("a", "Hello"), (server.PushTokens.All[0].InstallId, server.Support.All[0].Message));
    }

    /// <summary>
    /// All six are valid JSON but no list of ids; the number of 26 digits does not fit a long. They
    /// must end in a 400, not in an exception from the conversion.
    /// </summary>
    [Theory]
    [InlineData("5")]
    [InlineData("[null]")]
    [InlineData("[{}]")]
    [InlineData("""{"a":1}""")]
    [InlineData("[99999999999999999999999999]")]
    [InlineData("""["2026-01-01T00:00:00Z"]""")]
    public async Task A_wrongly_typed_member_is_the_callers_fault(string ids)
    {
        var server = new LocalServer();
        var token = server.Players.Register("an install").Token;
        Assert.Equal(400, await Post(server, "/api/v4/rewards/consume", $$"""{"token":"{{token}}","user_reward_ids":{{ids}} }"""));
    }

    [Fact]
    public void A_server_with_a_damaged_file_knows_its_players_and_gives_no_id_twice()
    {
        var server = new LocalServer(PlayersFile);
        var lost = server.Rewards.Grant(server.Players.Register("an install"), new Reward("coins", 500));
        File.WriteAllText(PlayersFile, "");
        while (DateTimeOffset.UtcNow.ToUnixTimeMilliseconds() <= lost.Id) Thread.Yield();

        var next = new LocalServer(PlayersFile);
        // The player comes back although the file was emptied. The reward's id must be higher than
        // the lost one even if the server no longer remembers that reward, since a game may have
        // seen the old id.
        Assert.True(next.Rewards.Grant(Assert.Single(next.Players.All), new Reward("coins", 1)).Id > lost.Id);
    }

    [Theory]
    [InlineData(10, "https://some.page.example", 403)]
    [InlineData(10, "null", 403)]       // a page that was opened from a file
    [InlineData(1_000, null, 422)]
    [InlineData(5_000_000, null, 413)]
    public async Task Web_pages_and_whoever_sends_too_much_leave_nothing_behind(int idLength, string? origin, int status)
    {
        // A raw socket lets the test write the Origin header itself and announce a longer body
        // than it sends.
        var server = new LocalServer();
        using var port = ServerPort.Open(server);
        using var stranger = new System.Net.Sockets.TcpClient("localhost", new Uri(port.Address).Port);
        var body = $$"""{"install_id":"{{new string('x', idLength)}}"}""";
        var head = $"POST /api/v4/install_init HTTP/1.1\r\nHost: {new Uri(port.Address).Authority}\r\nContent-Length: {body.Length}\r\n"
            + (origin == null ? "\r\n" : $"Origin: {origin}\r\n\r\n");
        // At most 2,000 characters of the body go out. The bodies with 10 and 1,000 letters, 27
        // and 1,017 long, are complete; of the 5,000,000 most is missing, so the 413 has to come
        // from Content-Length without waiting for the rest.
        stranger.GetStream().Write(Encoding.UTF8.GetBytes(head + body[..Math.Min(body.Length, 2_000)]));

        Assert.StartsWith($"HTTP/1.1 {status}", await new StreamReader(stranger.GetStream()).ReadLineAsync());
        Assert.Empty(server.Players.All);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// Skips the network. A path that the server does not answer gives null, and reading Status
    /// then fails the test.
    /// </summary>
    static async Task<int> Post(LocalServer server, string path, string body) =>
        (await server.Answer(new("POST", new Uri("http://localhost" + path), Encoding.UTF8.GetBytes(body))))!.Status;

    static async Task<JObject> Install(HttpClient game)
    {
        using var body = new StringContent("""{"install_id": "an install"}""", Encoding.UTF8, "application/json");
        using var answer = await game.PostAsync("/api/v4/install_init", body);
        return JObject.Parse(await answer.Content.ReadAsStringAsync());
    }
}
