using Blackjack;
using Engine;
using KestRune;
using Tests.Screens;

namespace Tests.Quests;

/// <summary>Quests as a server would write them.</summary>
static class Missions
{
    public const long Prize = 150;

    public static QuestManager Manager => BlackjackApplication.Instance.QuestManager;

    public static PlayerProfile Profile => GameHost.Current.PlayerProfile!;

    static long Now => RunningGame.Current.Clock.Now.ToUnixTimeSeconds();

    public static string Of(string type, int target, string? uuid = null) => $$"""
        {
          "uuid": "{{uuid ?? type}}", "mission_type": "{{type}}", "target_value": {{target}}, "tier_parameters": { "games": "3", "score": "21" },
          "rewards": [
            { "reward_type": "coins", "quantity": 100 }, { "reward_type": "gems", "quantity": 7 }, { "reward_type": "coins", "quantity": 50 }
          ]
        }
        """;

    public static Quest Create(string type, int target) => new QuestFactory().CreateQuest(JSON.Deserialize<QuestConfig>(Of(type, target))!);

    /// <summary>Its times are seconds from now.</summary>
    public static string Allocation(int from, int until, params string[] missions) =>
        $$"""{ "starts_at": {{Now + from}}, "ends_at": {{Now + until}}, "missions": [{{string.Join(',', missions)}}] }""";

    /// <summary>The whole game with these quests for an hour, and a player who may play them.</summary>
    public static PlayedGame GameWith(params string[] missions) => new(prepare: game =>
    {
        GameHost.Current.Records.Save(PlayerProfile.ProfileKey, new PlayerData { Level = 20 });
        game.Server.Configs.Publish("missions", Allocation(0, 3600, missions));
    });

    /// <summary>The server has another file, and the game asks for it.</summary>
    public static void Offer(this PlayedGame game, string allocation)
    {
        game.Server.Configs.Publish("missions", allocation);
        SDK.GameServer.ForceReinit();
        game.Run(seconds: 2);
    }

    public static void Skip(this PlayedGame game, TimeSpan time)
    {
        game.Headless.Game.Clock.SetNow(game.Headless.Game.Clock.Now + time);
        game.Headless.Frame();
    }
}
