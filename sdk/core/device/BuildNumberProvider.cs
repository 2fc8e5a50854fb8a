using Engine;

namespace Kestrune.BuildNumber;

/// <summary>Gets the build number from the provider that suits the device.</summary>
public static class BuildNumberProvider
{
    static readonly PerGame<IBuildNumberProvider> instance = new(Create);

    public static string BuildNumber => instance.Value.BuildNumber;

    public static IBuildNumberProvider Create() => new AndroidBuildNumberProvider();
}
