/*
 * Starts a validation with an empty result, or continues one under a longer path.
 */
namespace Kestrune.Validation;

/// <summary>Validates a record by itself, or as a member of another.</summary>
public static class ValidatableExtensions
{
    public static ValidationResult Validate(this IValidatable validatable)
    {
        var result = new ValidationResult();
        validatable.Validate(result);
        return result;
    }

    public static void ValidateWithPrefix(this IValidatable validatable, ValidationResult result, string prefix)
    {
        var outer = result.Prefix;
        // Inside "ads" the prefix "slots" becomes "ads.slots"; the outer path is put back
        // afterwards for the members that follow.
        result.Prefix = string.IsNullOrEmpty(outer) ? prefix : $"{outer}.{prefix}";
        validatable.Validate(result);
        result.Prefix = outer;
    }
}
