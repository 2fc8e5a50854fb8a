/*
 * Registers a GET address for each of two legal pages, in English when no language is named, and
 * one more per language found among the published JSON texts. A request fills the placeholders of
 * an HTML template from that language's texts, and each page links to the other in the same
 * language.
 */
using System.Net;
using System.Text;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>The terms and the privacy policy of a game that is played on one machine, for the player's browser.</summary>
static class LegalPages
{
    static IEnumerable<string> Languages =>
        Published.In("legal/").Where(static path => path.EndsWith(".json", StringComparison.Ordinal)).Select(Path.GetFileNameWithoutExtension)!;

    public static void AddTo(Endpoints endpoints)
    {
        foreach (var (page, other) in new[] { ("terms", "privacy"), ("privacy", "terms") })
        {
            // The set of languages is fixed when AddTo runs, whereas the page is put together on
            // each request.
            endpoints.Get($"/blackjack/{page}", () => Page(page, other, "en"));
            foreach (var language in Languages) endpoints.Get($"/blackjack/{page}/{language}", () => Page(page, other, language));
        }
    }

    static ServerAnswer Page(string name, string other, string language)
    {
        var texts = Published.Json<JObject>($"legal/{language}.json");
        var sections = texts[name]!["sections"]!.Children<JProperty>()
            .Select(static section => $"<h2>{WebUtility.HtmlEncode(section.Name)}</h2>\n<p>{Html(section.Value)}</p>");
        var page = new StringBuilder(Published.Text("legal/page.html"))
            .Replace("{language}", language)
            .Replace("{title}", Html(texts[name]!["title"]))
            .Replace("{sections}", string.Join('\n', sections))
            .Replace("{otherAddress}", $"/blackjack/{other}/{language}")
            .Replace("{otherTitle}", Html(texts[other]!["title"]));
        return new(200, Encoding.UTF8.GetBytes(page.ToString())) { ContentType = "text/html; charset=utf-8" };
    }

    /// <summary>
    /// A missing text gives null, and StringBuilder.Replace with null simply removes the
    /// placeholder.
    /// </summary>
    static string? Html(JToken? text) => WebUtility.HtmlEncode((string?)text);
}
