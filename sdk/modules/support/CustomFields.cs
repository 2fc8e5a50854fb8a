/*
 * Turns the support configuration's lines into facts keyed by numeric id; a bad line costs only
 * its own field, so the others still reach the request.
 */
using System.Globalization;
using Kestrune.Logging;

namespace KestRune.Zendesk;

/// <summary>Gives the game's facts the ids by which the support desk knows them.</summary>
public static class CustomFields
{
    /// <param name="file">A line "name,id" for each field.</param>
    public static Dictionary<long, string> Build(string? file, IReadOnlyDictionary<string, string> facts, ISet<string> ignored)
    {
        var fields = new Dictionary<long, string>();
        if (file == null) Log.Warning("[KRN][Zendesk] The custom fields file is missing from the support configuration.");
        foreach (var line in (file ?? "").Split('\n'))
        {
            // Lines without a comma and ignored names are passed over silently. Parts after the
            // second are dropped, so "OS,42,x" reads as OS and 42.
            if (line.Split(',') is not [var name, var number, ..] || ignored.Contains(name)) continue;
            if (!facts.TryGetValue(name, out var text))
            {
                Log.Warning($"[KRN][Zendesk] Can't find field '{name}' in customFields dictionary'. Please check field name!");
            }
            else if (!long.TryParse(number, CultureInfo.InvariantCulture, out var id) || !fields.TryAdd(id, text))
            {
                // Also reached when an earlier line took the id; TryAdd keeps that line's text.
                Log.Warning($"[KRN][Zendesk] Field '{name}' needs a number of its own as its id.");
            }
        }

        return fields;
    }
}
