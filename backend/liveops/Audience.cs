using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>The players who have called live-ops lately. Nothing is saved, since every game sends its attributes again at its start.</summary>
public sealed class Audience
{
    const int MostVisitors = 200;
    const int LongestInstallId = 128;

    readonly List<Visitor> all = [];

    /// <summary>The most recent caller comes last.</summary>
    public IReadOnlyList<Visitor> All => all;

    /// <summary>Records a call's attributes. Null when the call does not say who makes it.</summary>
    internal Visitor? Hear(JObject envelope)
    {
        if ((string?)envelope["install_id"] is not { Length: > 0 and <= LongestInstallId } installId) return null;
        var visitor = all.Find(known => known.InstallId == installId) ?? new Visitor(installId);
        all.Remove(visitor);
        all.Add(visitor);
        if (all.Count > MostVisitors) all.RemoveAt(0);

        foreach (var attribute in envelope["attributes"] as JArray ?? []) visitor.Learn(attribute);
        return visitor;
    }
}
