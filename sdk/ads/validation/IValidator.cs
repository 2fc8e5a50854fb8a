namespace Kestrune.Validation;

/// <summary>Collects what is wrong with a record, and never throws because of it.</summary>
public interface IValidator<in T>
{
    void Validate(T instance, ValidationResult result);
}
