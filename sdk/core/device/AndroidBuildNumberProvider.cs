using System.Globalization;
using Platform;

namespace Kestrune.BuildNumber;

public sealed class AndroidBuildNumberProvider : IBuildNumberProvider
{
    public string BuildNumber => PackageManager.VersionCode.Value.ToString(CultureInfo.InvariantCulture);
}
