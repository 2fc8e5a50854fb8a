namespace KestRune.LiveOps;

/// <summary>The game was installed, that many seconds after 1970.</summary>
public sealed class AppInstallTrigger : BaseTrigger
{
    public AppInstallTrigger(int timeStamp)
        : base("app_install", hasArguments: true) => Set("ts", timeStamp);
}
