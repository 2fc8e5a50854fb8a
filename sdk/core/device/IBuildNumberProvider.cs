namespace Kestrune.BuildNumber;

/// <summary>Knows the number of this build.</summary>
public interface IBuildNumberProvider
{
    string BuildNumber { get; }
}
