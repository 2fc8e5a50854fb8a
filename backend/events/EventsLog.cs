using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>
/// The latest events that games have reported, one line of JSON each, with the player's public id added. A batch that is sent
/// again because its answer got lost stands there twice.
/// </summary>
public sealed class EventsLog
{
    public const string FileName = "events.jsonl";

    /// <summary>Beyond this size the older half of the events is dropped.</summary>
    public const int MostBytes = 2 * 1024 * 1024;

    readonly string? file;
    readonly Queue<string> lines = [];
    long bytes;
    bool loaded;
    bool fileIsBehind;

    /// <param name="file">Without a file the events are kept in memory only.</param>
    internal EventsLog(Endpoints endpoints, string? file)
    {
        this.file = file;
        endpoints.PostAsPlayer("/api/v4/events/log", (request, _, player) => Take(request, player));
    }

    /// <summary>Oldest first.</summary>
    public IEnumerable<JObject> Latest => lines.Select(Parse);

    // Times stay as the game wrote them.
    static JObject Parse(string json)
    {
        using var reader = new JsonTextReader(new StringReader(json)) { DateParseHandling = DateParseHandling.None };
        return JObject.Load(reader);
    }

    static int SizeOf(string line) => Encoding.UTF8.GetByteCount(line) + 1;

    static string TextOf(IEnumerable<string> lines) => string.Concat(lines.Select(line => line + '\n'));

    ServerAnswer Take(ServerRequest request, Player player)
    {
        if (Parse(request.Text)["events"] is not JArray events || events.Any(one => one is not JObject))
        {
            throw new FormatException("\"events\" has to be a list of objects");
        }

        foreach (var one in events) one["player"] = player.PublicId;
        Append([.. events.Select(one => one.ToString(Formatting.None))]);
        return ServerAnswer.Json(new { });
    }

    void Append(List<string> batch)
    {
        if (!loaded) Load();
        var size = batch.Sum(SizeOf);
        var tooMuch = bytes + size > MostBytes;
        if (file != null && !tooMuch && !fileIsBehind)
        {
            // Should this fail half way, the next batch writes the whole file anew.
            fileIsBehind = true;
            File.AppendAllText(file, TextOf(batch));
            fileIsBehind = false;
            batch.ForEach(Remember);
            return;
        }

        batch.ForEach(Remember);
        while (tooMuch && bytes > MostBytes / 2) bytes -= SizeOf(lines.Dequeue());
        if (file == null) return;
        fileIsBehind = true;
        File.WriteAllText(file + ".temp", TextOf(lines));
        File.Move(file + ".temp", file, overwrite: true);
        fileIsBehind = false;
    }

    void Remember(string line)
    {
        lines.Enqueue(line);
        bytes += SizeOf(line);
    }

    void Load()
    {
        if (File.Exists(file))
        {
            // What follows the last line break is a line that a kill cut short.
            var kept = File.ReadAllText(file).Split('\n');
            foreach (var line in kept[..^1]) Remember(line);
            fileIsBehind = kept[^1] != "";
        }

        loaded = true;
    }
}
