namespace Kestrune.Validation;

/// <summary>The errors of a record, in the order in which they were found.</summary>
public sealed class ValidationResult
{
    readonly List<string> errors = [];

    /// <summary>The path to the record that is being looked at.</summary>
    public string? Prefix { get; set; }

    public bool IsError => errors.Count > 0;

    public IReadOnlyList<string> Errors => errors;

    public void AddError(string error) => errors.Add(string.IsNullOrEmpty(Prefix) ? error : $"{Prefix}: {error}");
}
