using Engine;

namespace Kestrune.BuildNumber;

/// <summary>Gives the build number, from a provider that is made on first use.</summary>
public static class BuildNumberProvider
{
    static readonly PerGame<IBuildNumberProvider> instance = new(Create);

    public static string BuildNumber => instance.Value.BuildNumber;

    public static IBuildNumberProvider Create() => new AndroidBuildNumberProvider();
}
