/*
 * Keeps a map from stage to session number, filled from the settings when the object is made and
 * written back as text whenever a new stage is marked. The text is a list of "stage:session" pairs
 * that Load and Serialize both have to understand.
 */
using System.Globalization;
using Engine;

namespace Kestrune.AgeVerification;

/// <summary>Remembers in which start each stage of the evaluation was first completed, as in "J:1,G:1,D:4".</summary>
public sealed class AgeVerificationFlowStages
{
    public const string PrefsKey = "KRN_AV_FlowStages";
    public const string Jurisdiction = "J";
    public const string Gate = "G";
    public const string Eligibility = "E";
    public const string Decision = "D";
    public const string AgeSignal = "A";

    static readonly IReadOnlyList<string> Order = [Jurisdiction, Gate, Eligibility, Decision, AgeSignal];

    readonly Dictionary<string, int> completed = [];

    public AgeVerificationFlowStages() => Load();

    static StoredSettings Settings => RunningGame.Current.Settings;

    public void Load()
    {
        // Items that do not fit are skipped: "J:1,G:x,:3" yields only J with 1.
        foreach (var item in Settings.GetText(PrefsKey).Split(','))
        {
            if (item.Split(':', 2) is [not "" and var stage, var number] && int.TryParse(number, CultureInfo.InvariantCulture, out var session))
            {
                completed[stage] = session;
            }
        }
    }

    public void MarkCompleted(string? stage, int sessionIndex)
    {
        // TryAdd keeps the first session, so marking a stage again neither changes its number nor
        // saves.
        if (!string.IsNullOrEmpty(stage) && completed.TryAdd(stage, sessionIndex)) Persist();
    }

    public void Persist()
    {
        Settings.SetText(PrefsKey, Serialize());
        Settings.Save();
    }

    /// <summary>
    /// Follows Order, not the order of completion. A stage that is not in Order is left out.
    /// </summary>
    public string Serialize() => string.Join(',', Order.Where(completed.ContainsKey).Select(stage => $"{stage}:{completed[stage]}"));
}
