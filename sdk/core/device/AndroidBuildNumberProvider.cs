using System.Globalization;
using Platform;

namespace Kestrune.BuildNumber;

/// <summary>Gives the installed package's version code as the build number.</summary>
public sealed class AndroidBuildNumberProvider : IBuildNumberProvider
{
    public string BuildNumber => PackageManager.VersionCode.Value.ToString(CultureInfo.InvariantCulture);
}
