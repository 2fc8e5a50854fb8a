/*
 * Connects the push module to the running SDK, so that the module's classes depend only on
 * IPushNotificationsProxy. Events and identifiers are passed straight through from SDKCore at each
 * use, while the popup and the HTTP client are made on first need and then reused. Token requests
 * go out without being awaited, to an address chosen by the server environment.
 */
using Engine;
using KestRune;
using KestRune.GameServer;
using KestRune.Network;
using Kestrune.NativePopup;
using Platform;

namespace Kestrune.PushNotifications;

/// <summary>Gives the push module the SDK's own services.</summary>
public sealed class PlatformPushNotificationsProxy : IPushNotificationsProxy
{
    const string SubmitPath = "/api/push_tokens/submit";

    readonly PlatformPushNotificationsData data = new();
    EngineHttpClient? httpClient;
    INativePopup? nativePopup;

    public event Action<bool>? ApplicationFocusEvent
    {
        // Handlers are attached to the lifecycle helper itself, so this class keeps no list of
        // them.
        add => SDKCore.LifecycleHelper.OnApplicationFocusEvent += value;
        remove => SDKCore.LifecycleHelper.OnApplicationFocusEvent -= value;
    }

    public event Action<float>? UpdateEvent
    {
        add => SDKCore.LifecycleHelper.OnUpdate += value;
        remove => SDKCore.LifecycleHelper.OnUpdate -= value;
    }

    public string InstallId => SDKCore.GameServer.InstallId;

    public string ExternalId => SDKCore.GameServer.ExternalId;

    public string? AppId => SDKCore.GameServer.Config?.AppId;

    public string? BuildVariant => SDKCore.GameServer.BuildVariant;

    public Task<bool> ShowPopup(string title, string body, string okText, string? cancelText) =>
        (nativePopup ??= NativePopupFactory.Create()).ShowPopup(title, body, okText, cancelText);

    public void SendPushTokenRequest(string? appId, string installId, string? pushToken, string permissionLevel, string os, string? buildVariant)
    {
        var request = new PushTokenRequest
        {
            AppId = appId,
            InstallId = installId,
            PushToken = pushToken,
            PermissionLevel = permissionLevel,
            Os = os,
            BuildVariant = buildVariant,
        };
        // The address is worked out at the first send and then stays with the client, so a later
        // change of environment does not move it.
        httpClient ??= new EngineHttpClient { BaseUri = ServiceAddress() };
        // The caller gets neither the answer nor an error, because the task is not awaited.
        httpClient.SendAsync<PushTokenRequest, GameServerEmptyResponse, GameServerErrorResponse>(SubmitPath, HttpMethod.Post, request).Forget();
    }

    public IPushNotificationsData GetPushNotificationsData() => data;

    /// <summary>Does nothing, since the data has stored itself already.</summary>
    public void SetPushNotificationsData(IPushNotificationsData data)
    {
    }

    static Uri? ServiceAddress()
    {
        var services = RunningGame.Current.Resources.Asset<Services>("PushTokenConfig");
        // Only Production picks the production address; any other environment, and a missing
        // config, picks staging.
        var url = SDKCore.GameServer.Config?.Environment == ServerEnvironment.Production ? services?.ProductionUrl : services?.StagingUrl;
        // Text that is not an absolute address gives null instead of an exception.
        return Uri.TryCreate(OwnServer.InPlaceOf(url ?? ""), UriKind.Absolute, out var address) ? address : null;
    }

    sealed record Services(string? ProductionUrl, string? StagingUrl);
}
