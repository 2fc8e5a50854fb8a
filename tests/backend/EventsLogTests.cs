/*
 * Checks the file in which the server logs the events that games send: who may write, what
 * survives a cut line, and how the size stays bounded. Start builds a server over the same folder
 * each time, so calling it again is a restart that finds the earlier players and events. Post
 * hands a request straight to the server, without a network.
 */
using System.Text;
using Backend;
using Xunit;

namespace Tests.Backend;

public sealed class EventsLogTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("events-").FullName;

    string LogFile => Path.Combine(folder, EventsLog.FileName);

    [Fact]
    public async Task The_file_keeps_the_latest_events_within_its_limit_and_in_whole_lines()
    {
        var server = Start();
        var player = server.Players.Register("install");
        // An unknown token gives 422 and an entry that is no object gives 400. Neither may leave a
        // line, as the comparison below shows.
        Assert.Equal(422, await Post(server, "stolen", """[{"id":1}]"""));
        Assert.Equal(400, await Post(server, player.Token, "[1]"));
        Assert.Equal(200, await Post(server, player.Token, """[{"id":1,"created_at":"2026-03-02T20:00:00.0000000Z"}]"""));

        // This is what a crash in the middle of writing leaves: half an event and no line end.
        // Appending straight after it would spoil event 3 as well, so the restarted server has to
        // drop the fragment first.
        File.AppendAllText(LogFile, """{"id":2,"cut sh""");
        server = Start();
        await Post(server, player.Token, """[{"id":3}]""");
        Assert.Equal(
            [$$"""{"id":1,"created_at":"2026-03-02T20:00:00.0000000Z","player":"{{player.PublicId}}"}""", $$"""{"id":3,"player":"{{player.PublicId}}"}"""],
            File.ReadAllLines(LogFile));

        // These 27 events hold about 2.7 million characters, and the limit is checked after each
        // one, not just at the end.
        for (var id = 4; id <= 30; id++)
        {
            await Post(server, player.Token, $$"""[{"id":{{id}},"filling":"{{new string('x', 100_000)}}"}]""");
            Assert.InRange(new FileInfo(LogFile).Length, 1, EventsLog.MostBytes);
        }

        var lines = File.ReadAllLines(LogFile).Length;
        // The ids must run without a gap up to 30: five lines left would mean 26 to 30. Untrimmed,
        // the 29 lines would begin 1, 3 and fail, so the oldest have to go.
        Assert.Equal(Enumerable.Range(31 - lines, lines), server.Events.Latest.Select(one => (int)one["id"]!));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    static async Task<int?> Post(LocalServer server, string token, string events)
    {
        // The events go in as raw JSON, which lets a test send malformed entries.
        var body = Encoding.UTF8.GetBytes($$"""{ "wifi" : true, "token" : "{{token}}", "events" : {{events}} }""");
        return (await server.Answer(new ServerRequest("POST", new Uri("http://localhost/api/v4/events/log"), body)))?.Status;
    }

    LocalServer Start() => new(Path.Combine(folder, "server.json"));
}
