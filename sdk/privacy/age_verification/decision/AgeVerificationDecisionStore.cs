/*
 * Writes both attribute sets to one JSON file, together with the schema version and country they
 * were decided for. TryLoad gives them back only if the file can be read, the version is equal and
 * the country still fits; otherwise both results are null and the caller has to evaluate again.
 * Errors while reading or writing are logged and go no further, so a broken file costs a new
 * evaluation but does not stop the start.
 */
using System.Diagnostics.CodeAnalysis;
using Engine;
using KestRune;

namespace Kestrune.AgeVerification;

/// <summary>Keeps the attributes of the last evaluation, so that later starts need none. They do not expire.</summary>
public sealed class AgeVerificationDecisionStore(string filePath)
{
    public const string FileName = "av_decision.json";

    public AgeVerificationDecisionStore()
        : this(Path.Combine(RunningGame.Current.Device.DataFolder, FileName))
    {
    }

    /// <param name="currentCountry">Null accepts a decision for any country.</param>
    public bool TryLoad(
        int currentSchemaVersion,
        string? currentCountry,
        [NotNullWhen(true)] out IReadOnlyDictionary<string, string>? minimal,
        [NotNullWhen(true)] out IReadOnlyDictionary<string, string>? full)
    {
        (minimal, full) = (null, null);
        if (Read() is not { } stored) return false;
        // Any difference counts, a newer stored version as well as an older one, because the saved
        // attributes are handed out as they are and not converted.
        if (stored.SchemaVersion != currentSchemaVersion)
        {
            AgeLog.Logger.Info?.Log($"Cached AV decision ignored — schema {stored.SchemaVersion} != current {currentSchemaVersion}");
            return false;
        }

        // Letter case does not matter, so "us" matches "US". A decision saved without a country is
        // refused as soon as the current country is known.
        if (!string.IsNullOrEmpty(currentCountry) && !currentCountry.Equals(stored.Country, StringComparison.OrdinalIgnoreCase))
        {
            AgeLog.Logger.Info?.Log($"Cached AV decision ignored — jurisdiction changed {stored.Country ?? "<null>"} -> {currentCountry}");
            return false;
        }

        (minimal, full) = (stored.Minimal ?? [], stored.Full ?? []);
        AgeLog.Logger.Info?.Log($"Loaded cached AV decision {stored}");
        return true;
    }

    public void Save(int schemaVersion, string? country, IReadOnlyDictionary<string, string>? minimal, IReadOnlyDictionary<string, string>? full)
    {
        // The time is stored for information: TryLoad does not look at it.
        var now = RunningGame.Current.Clock.UtcNow.Ticks;
        // Null sets are saved as empty ones, just as TryLoad returns empty sets where the file has
        // none.
        var decision = new PersistedDecision(schemaVersion, country, now, minimal?.ToDictionary() ?? [], full?.ToDictionary() ?? []);
        try
        {
            JSON.SerializeToFile(filePath, decision);
            AgeLog.Logger.Info?.Log($"Persisted AV decision {decision}");
        }
        catch (Exception error)
        {
            AgeLog.Logger.Warning?.Log($"Failed to persist AV decision — cross-session reuse skipped: {error.Message}");
        }
    }

    // A damaged decision is not replaced by its backup, which may be out of date. The evaluation runs again instead.
    PersistedDecision? Read()
    {
        // A file that does not exist gives null without a warning; one that cannot be read or
        // parsed gives null with one.
        try
        {
            return File.Exists(filePath) ? JSON.Deserialize<PersistedDecision>(SharedFile.ReadText(filePath)) : null;
        }
        catch (Exception error)
        {
            AgeLog.Logger.Warning?.Log($"Failed to read cached AV decision — treating as no cache: {error.Message}");
            return null;
        }
    }

    sealed record PersistedDecision(
        int SchemaVersion, string? Country, long SavedUtcTicks, Dictionary<string, string>? Minimal, Dictionary<string, string>? Full)
    {
        /// <summary>
        /// Gives only the number of attributes, so their values stay out of the log lines that
        /// print a decision.
        /// </summary>
        public override string ToString() =>
            $"(schema {SchemaVersion}, country {Country ?? "<null>"}, minimal={Minimal?.Count ?? 0} full={Full?.Count ?? 0})";
    }
}
