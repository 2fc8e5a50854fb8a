using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Answers the first call of every game, which says who plays and asks for the settings.</summary>
public sealed class InitCalls
{
    const int LongestInstallId = 128;

    readonly Players players;
    readonly Configs configs;

    internal InitCalls(Endpoints endpoints, Players players, Configs configs)
    {
        this.players = players;
        this.configs = configs;
        endpoints.Post("/api/v4/install_init", Install);
        endpoints.PostAsPlayer("/api/v4/init", (request, _, player) => Welcome(request, player));
    }

    /// <summary>What everybody is told: "settings", "data_regulations" and whatever else stands in it.</summary>
    public JObject ForEverybody { get; set; } = Published.Json<JObject>("init.json");

    /// <summary>Opens the developer screens to every game that asks from now on.</summary>
    public void SwitchDebugModeOn() => ForEverybody["settings"]!["debug"] = new JObject { ["enabled"] = true };

    /// <summary>Sends ads of every kind and from every source, far more often than a player should see them.</summary>
    public void PublishAdsExample() => ((JObject)ForEverybody["settings"]!).Merge(Published.Json<JObject>("ads_example.json"));

    ServerAnswer Install(ServerRequest request, JObject body)
    {
        var installId = (string?)body["install_id"];
        if (installId is not { Length: > 0 and <= LongestInstallId }) return ServerAnswer.Refusal(0, "An install needs an install_id");
        return players.HasRoomFor(installId)
            ? Welcome(request, players.Register(installId))
            : ServerAnswer.Refusal(0, "There is no room for more players");
    }

    ServerAnswer Welcome(ServerRequest request, Player player)
    {
        var answer = new JObject(ForEverybody)
        {
            ["token"] = player.Token,
            ["account"] = new JObject { ["public_id"] = player.PublicId },
            ["configs"] = configs.AddressesAt(request.Address),
        };
        return ServerAnswer.Json(answer);
    }
}
