using System.Collections;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KestRune;

/// <content>What servers send.</content>
public static partial class JSON
{
    /// <summary>
    /// Reads a record whose lists do without the entries that make no sense, as long as any are left. Anywhere else such a value spoils
    /// what it is part of.
    /// </summary>
    /// <param name="leftOut">Told where an entry goes wrong.</param>
    /// <exception cref="JsonException">The value does not fit the type.</exception>
    public static object? ReadLeniently(JToken value, Type type, Action<string>? leftOut = null)
    {
        // Without lists the usual conversions hold, which also take a text for a number.
        if (value is not JContainer container) return value.ToObject(type);
        var shortened = new List<IList>();
        foreach (var gap in container.Descendants().Where(static each => each is { Type: JTokenType.Null, Parent: JArray }).ToList())
        {
            LeaveOut(gap.Parent!, gap.Path);
            gap.Remove();
        }

        var serializer = JsonSerializer.Create(Format);
        serializer.Error += (_, problem) =>
        {
            if (problem.CurrentObject is not IList list) return;
            problem.ErrorContext.Handled = true;
            LeaveOut(list, problem.ErrorContext.Path);
        };
        var read = value.ToObject(type, serializer);
        return shortened.TrueForAll(static list => list.Count > 0) ? read : throw new JsonSerializationException("Nothing is left of a list.");

        void LeaveOut(IList list, string place)
        {
            shortened.Add(list);
            leftOut?.Invoke(place);
        }
    }
}
