using System.Globalization;
using Engine;

namespace KestRune.GameServer;

/// <summary>What an init call tells of the device and the game.</summary>
public partial class GameServer
{
    /// <summary>How long an init call waits for age verification that has no limit of its own.</summary>
    static readonly TimeSpan AgeVerificationInitFenceCeiling = TimeSpan.FromSeconds(60);

    async Task<BaseInitCallRequest> PrepareInitCallRequest(string endpoint)
    {
        var firstInit = endpoint == InstallInitEndpoint;
        BaseInitCallRequest request = firstInit ? NewInstallRequest() : new InitCallRequest { Token = Token() };
        request.IDFA = await LateFact(IDFAHelper.GetAsync) ?? IDFAHelper.ZeroIDFA;
        request.SetAppId = await LateFact(SetAppIdPlugin.RequestSetAppId);

        var game = RunningGame.Current;
        request.OperatingSystem = game.Device.OperatingSystem;
        request.DeviceId = GetDeviceId();
        request.DeviceModel = game.Device.Model;
        request.LanguageCode = Fact(LanguageCode.Get);
        request.AppVersion = game.Device.AppVersion;
        request.UtcOffset = game.Clock.Now.Offset.ToString();
        request.SessionNumber = SDKCore.Stats.SessionCount;
        request.Screen = new ScreenInfo { Width = (int)game.Screen.Size.X, Height = (int)game.Screen.Size.Y, Dpi = KRNScreen.dpi };
        request.Attribution = Fact(GetAttribution);
        request.InstalledApps = Fact(CrossPromoHelper.InstalledApps);

        var fence = Config!.AgeVerificationInitFenceDisabled
            ? AgeVerificationInitFenceCeiling
            : TimeSpan.FromSeconds(Config.AgeVerificationInitFenceSeconds);
        request.CustomAttributes = await GetCustomAttributes(endpoint, fence);
        logger.Info?.Log($"[RORIDU][GameServer] init custom_attributes count={request.CustomAttributes.Count} firstInit={firstInit} "
            + $"proxyAvailable={SDKCore.AgeVerification.IsAvailable}");

        request.InstallMode = game.Device.InstallerName;
        request.BuildVariant = BuildVariant;
        request.RamCapacity = Fact(MemoryPlugin.GetMemoryInfo)?.TotalMemoryMb ?? 0;
        return request;
    }

    InstallInitCallRequest NewInstallRequest() => new()
    {
        AppId = Config!.AppId,
        ExternalId = ExternalId,
        InstallId = InstallId,
        InstallDate = SDKCore.Stats.InstallDate.ToString("O", CultureInfo.InvariantCulture),
    };

    static string GetDeviceId() => CommandLineArguments.Get("idfv") is { Length: > 0 } given ? given : RunningGame.Current.Device.UniqueId;

    static AttributionData GetAttribution() => new()
    {
        AppsFlyer = new AppsFlyerAttributionData
        {
            MediaSource = SDKCore.AppsFlyer.MediaSource,
            Campaign = SDKCore.AppsFlyer.Campaign,
            Raw = SDKCore.AppsFlyer.RawAttributionData,
        },
        Adjust = new AdjustAttributionData
        {
            MediaSource = SDKCore.Adjust.MediaSource,
            Campaign = SDKCore.Adjust.Campaign,
            Raw = SDKCore.Adjust.RawAttributionData,
        },
    };

    // A fact that the device fails to give is left out, so that the init call can still be made.
    static T? Fact<T>(Func<T> ask)
    {
        try
        {
            return ask();
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
            return default;
        }
    }

    static async Task<T?> LateFact<T>(Func<Task<T>> ask)
    {
        try
        {
            return await ask();
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
            return default;
        }
    }
}
