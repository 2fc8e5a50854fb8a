using System.Text.RegularExpressions;
using Engine;
using Kestrune.Logging;
using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>The packaged settings of the game server. A launch argument or a stored setting leads a tester to another one.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed partial class GameServerConfig : IAssetCallbacks
{
    public const string ServerEnvironmentPrefsKey = "KRN_GameServer_EnvironmentOverride";
    public const string StagingAgeVerificationGateUrl = "https://age-gate.staging.kestrune.example/api/v1/age_regulated";
    public const string ProductionAgeVerificationGateUrl = "https://age-gate.kestrune.example/api/v1/age_regulated";

    const string AssetName = "GameServerConfig";
    const string StagingServerUrl = "https://games.staging.kestrune.example";
    const string ProductionServerDomain = ".games.kestrune.example";

    public static Kestrune.Logging.ILogger Logger => LoggerFactory.Default.GetLogger();

    /// <summary>A UUID that the server knows the game by.</summary>
    [JsonProperty("appId")]
    public string? AppId { get; private set; }

    [JsonProperty("buildVariant")]
    public string? BuildVariant { get; private set; } = "default";

    /// <summary>Lets the init call wait for age verification for as long as that takes, within reason.</summary>
    [JsonProperty("ageVerificationInitFenceDisabled")]
    public bool AgeVerificationInitFenceDisabled { get; private set; }

    [JsonProperty("ageVerificationInitFenceSeconds")]
    public float AgeVerificationInitFenceSeconds { get; private set; } = 1;

    [JsonProperty("environment")]
    ServerEnvironment DefaultEnvironment { get; set; } = ServerEnvironment.Staging;

    [JsonProperty("productionEnvironment")]
    ServerEnvironmentSettings? Production { get; set; }

    [JsonProperty("stagingEnvironment")]
    ServerEnvironmentSettings? Staging { get; set; } = new() { ServerUrl = StagingServerUrl };

    [JsonProperty("developmentEnvironment")]
    ServerEnvironmentSettings? Development { get; set; }

    /// <summary>A tester's stored setting wins over the launch argument, and that over the packaged value.</summary>
    public ServerEnvironment Environment =>
        (ServerEnvironment)RunningGame.Current.Settings.GetInt(ServerEnvironmentPrefsKey, (int)DefaultEnvironment);

    public ServerEnvironmentSettings? EnvironmentSettings => Environment switch
    {
        ServerEnvironment.Production => Production,
        ServerEnvironment.Staging => Staging,
        ServerEnvironment.Development => Development,
        _ => null,
    };

    public string? ServerUrl => EnvironmentSettings?.ServerUrl;

    public string? SignatureKey => EnvironmentSettings?.SignatureKey;

    public string? AgeVerificationGateUrl => EnvironmentSettings?.AgeVerificationGateUrl;

    public string? ProductionUrl => Production?.ServerUrl;

    public string? StagingUrl => Staging?.ServerUrl;

    public string? DevelopmentUrl => Development?.ServerUrl;

    public static GameServerConfig? LoadDefault(bool suppressLogs = false)
    {
        var config = RunningGame.Current.Resources.Asset<GameServerConfig>(AssetName);
        if (config == null && !suppressLogs) LogFailure("Failed to load config", "settings");
        config?.ApplyCommandLineOverrides();
        return config;
    }

    /// <summary>Logs what is missing when these settings name no usable server.</summary>
    public bool Validate()
    {
        if (string.IsNullOrEmpty(AppId)) return LogFailure("AppId is not set", "correct app id");
        if (!Uuid().IsMatch(AppId)) return LogFailure("AppId does not match uuid format", "correct app id");
        return WebAddress.IsOne(ServerUrl) || LogFailure($"Invalid server url \"{ServerUrl}\"", "correct server url");
    }

    public void OnBeforeSerialize()
    {
        Production ??= new ServerEnvironmentSettings();
        Staging ??= new ServerEnvironmentSettings();
        if (string.IsNullOrEmpty(Production.ServerUrl) && !string.IsNullOrEmpty(AppId))
        {
            Production.ServerUrl = $"https://{AppId}{ProductionServerDomain}";
        }

        if (string.IsNullOrEmpty(Staging.AgeVerificationGateUrl)) Staging.AgeVerificationGateUrl = StagingAgeVerificationGateUrl;
        if (string.IsNullOrEmpty(Production.AgeVerificationGateUrl)) Production.AgeVerificationGateUrl = ProductionAgeVerificationGateUrl;
    }

    public void OnAfterDeserialize()
    {
    }

    void ApplyCommandLineOverrides()
    {
        switch (CommandLineArguments.Get("server_env"))
        {
            case null or "":
                break;
            case "production":
                UseEnvironment(ServerEnvironment.Production, "production");
                break;
            case "staging":
                UseEnvironment(ServerEnvironment.Staging, "staging");
                break;
            case var unknown:
                Logger.Warning?.Log($"[RORIDU] Unknown server environment override \"{unknown}\"");
                break;
        }

        if (CommandLineArguments.Get("gsurl") is not { Length: > 0 } url) return;
        Logger.Info?.Log($"[RORIDU] Using GS url override \"{url}\"");
        (Staging ??= new ServerEnvironmentSettings()).ServerUrl = url;
        (Production ??= new ServerEnvironmentSettings()).ServerUrl = url;
    }

    void UseEnvironment(ServerEnvironment chosen, string name)
    {
        DefaultEnvironment = chosen;
        Logger.Info?.Log($"[RORIDU] Using server environment override \"{name}\"");
    }

    static bool LogFailure(string problem, string remedy)
    {
        Logger.Error?.Log($"[RORIDU][GameServer] Failed to initialize. {problem}\n"
            + $"Please go to Edit -> ProjectSettings -> Kestrune -> GameServer and configure {remedy}");
        return false;
    }

    // A UUID anywhere in the text will do.
    [GeneratedRegex("[0-9A-F]{8}-[0-9A-F]{4}-[0-9A-F]{4}-[0-9A-F]{4}-[0-9A-F]{12}", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex Uuid();
}
