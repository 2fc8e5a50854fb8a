using Engine;

namespace Kestrune.BuildNumber;

public static class BuildNumberProvider
{
    static readonly PerGame<IBuildNumberProvider> instance = new(Create);

    public static string BuildNumber => instance.Value.BuildNumber;

    public static IBuildNumberProvider Create() => new AndroidBuildNumberProvider();
}
