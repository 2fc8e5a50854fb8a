using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>
/// One creative of each kind. Players get none: a tester asks with the trigger "show_sample", whose "kind" is "offer",
/// "sequence", "lasting", "piggy" or "events".
/// </summary>
public sealed class Samples
{
    public const string Trigger = "show_sample";

    readonly Lazy<JObject> onOffer = new(() => Published.Json<JObject>("liveops/samples.json"));
    readonly BundleHost bundles;
    readonly Catalogs catalogs;
    readonly TimeProvider time;

    internal Samples(BundleHost bundles, Catalogs catalogs, TimeProvider time) =>
        (this.bundles, this.catalogs, this.time) = (bundles, catalogs, time);

    /// <summary>By kind, as games get them; but bundles and pictures are only named, and times are seconds from the asking.</summary>
    public JObject OnOffer => onOffer.Value;

    internal object Campaigns(Caller caller, IEnumerable<JToken> triggers)
    {
        var now = time.GetUtcNow();
        var offers = triggers.Select(trigger => Hear(caller.Asked, trigger, now)).OfType<string>().Distinct().ToList();

        // The list is in every answer, since a game keeps only its last one for the next start.
        JObject[] lasting = caller.Asked.LastingSince is { } since ? [Filled("lasting", caller, since)] : [];
        return new
        {
            creatives = offers.ConvertAll(kind => Filled(kind, caller, now)),
            lasting_creatives = lasting.Where(each => (long?)each["valid_to"] is not { } end || end >= now.ToUnixTimeSeconds()),
        };
    }

    internal JObject? PiggyBank(Caller caller)
    {
        if (!caller.Asked.PiggyBank) return null;
        var piggyBank = Filled("piggy", caller, time.GetUtcNow());
        piggyBank["opt_in"] = new JObject { ["required"] = true, ["opted_in"] = caller.Asked.OptedIn };
        return piggyBank;
    }

    /// <summary>Handles one trigger, and returns the kind of offer to send at once, if any.</summary>
    static string? Hear(SamplesAsked asked, JToken trigger, DateTimeOffset now)
    {
        switch (Visitor.KeyOf(trigger), (trigger.SelectToken("arguments.kind") as JValue)?.Value as string)
        {
            case (Trigger, var kind and ("offer" or "sequence")): return kind;
            case (Trigger, "lasting"): asked.LastingSince = now; break;
            case (Trigger, "events"): asked.EventsSince = now; break;
            case (Trigger, "piggy"): asked.PiggyBank = true; break;
            case ("piggy_opt_in", _): asked.OptedIn = true; break;
            case ("piggy_break_success", _): (asked.PiggyBank, asked.OptedIn) = (false, false); break;
        }

        return null;
    }

    JObject Filled(string kind, Caller caller, DateTimeOffset since)
    {
        var sample = new JObject((JObject)OnOffer[kind]!);
        foreach (var member in sample.Descendants().OfType<JProperty>().ToList())
        {
            switch (member.Name, (member.Value as JValue)?.Value)
            {
                case ("file", string name): member.Value = bundles.FileOf(caller.Host, name); break;
                case ("url", string name) when !name.Contains("://"): member.Value = BundleHost.PictureAddress(caller.Host, name); break;
                case ("timer" or "valid_to", long seconds): member.Value = since.ToUnixTimeSeconds() + seconds; break;
                case ("product_id", _):
                    catalogs.Sign((JObject)member.Parent!, caller.Visitor.InstallId, (string?)sample["config_ref"], caller.Purchases);
                    break;
            }
        }

        return sample;
    }
}
