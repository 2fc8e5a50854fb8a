/*
 * Answers every question about the game and its player by asking the SDK's core at that moment.
 * Nothing is cached here, so two reads of one property can differ. The two members that read the
 * server configuration also cope with its absence.
 */
using KestRune;
using KestRune.GameServer;

namespace Kestrune.Ads.Proxy;

/// <summary>Facts about the game and its player, as the SDK's core knows them.</summary>
sealed class PlatformAppInfoProxy : IAppInfoProxy
{
    public bool FirstStartup => SDKCore.Stats.FirstStartup;

    public string? AppId => SDKCore.GameServer.Config?.AppId;

    public string GameServerExternalId => SDKCore.GameServer.ExternalId;

    public float TotalPauseTime => SDKCore.LifecycleHelper.TotalPauseTime;

    public bool DebugMode => SDKCore.GameServer.DebugMode;

    /// <summary>
    /// False while there is no configuration, because null equals no environment.
    /// </summary>
    public bool ProductionServerEnvironment => SDKCore.GameServer.Config?.Environment == ServerEnvironment.Production;

    public int SessionCount => SDKCore.Stats.SessionCount;

    public DateTime InstallDate => SDKCore.Stats.InstallDate;

    public DateTime SessionStartTime => SDKCore.SessionHelper.SessionStartTime;

    public float SessionLength => SDKCore.SessionHelper.GetSessionLength(includeBackgroundTime: false);

    public float LifetimeSessionLength(bool includeBackgroundTime) => SDKCore.Stats.LifetimeSessionLength(includeBackgroundTime);
}
