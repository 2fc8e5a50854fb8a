namespace Kestrune.BuildNumber;

public interface IBuildNumberProvider
{
    string BuildNumber { get; }
}
