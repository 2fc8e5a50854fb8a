namespace Kestrune.BuildNumber;

/// <summary>For systems that do not number builds.</summary>
public sealed class DummyBuildNumberProvider : IBuildNumberProvider
{
    public string BuildNumber => "";
}
