namespace Kestrune.Validation;

/// <summary>A record that can say what is wrong with it.</summary>
public interface IValidatable
{
    void Validate(ValidationResult result);
}
