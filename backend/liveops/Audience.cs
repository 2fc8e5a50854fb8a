using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Those who have called lately. Nothing is kept on the disk: every game says at its start who its player is.</summary>
public sealed class Audience
{
    const int MostVisitors = 200;
    const int LongestInstallId = 128;

    readonly List<Visitor> all = [];

    /// <summary>The one who called last comes last.</summary>
    public IReadOnlyList<Visitor> All => all;

    /// <summary>Takes note of a call's attributes; nobody when it does not say who calls.</summary>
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
