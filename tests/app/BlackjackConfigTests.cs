using System.Reflection;
using Blackjack;
using Engine;
using KestRune;
using Newtonsoft.Json.Linq;
using Xunit;

namespace Tests.App;

public sealed class BlackjackConfigTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_packaged_configuration_leaves_no_number_at_zero_and_no_list_out()
    {
        var missing = typeof(BlackjackConfig).GetProperties(BindingFlags.Static | BindingFlags.Public)
            .Where(property => property.GetValue(null) is null or 0 or 0L or 0f);
        Assert.Empty(missing.Select(property => property.Name));
        Assert.Empty(game.Lines);
    }

    [Fact]
    public void Tables_are_found_by_any_spelling_but_rewards_only_by_the_right_one()
    {
        Assert.Equal("GardenRoom", BlackjackConfig.GetRegularTableConfig("gardenroom")!.TableId);
        Assert.Null(BlackjackConfig.GetRegularTableConfig("Cellar"));
        Assert.NotEqual(0, BlackjackConfig.GetChipsRewardValueByNotificationKey("small"));
        Assert.Equal(0, BlackjackConfig.GetChipsRewardValueByNotificationKey("Small"));
    }

    [Fact]
    public void Levels_stay_as_they_were_when_first_asked_for()
    {
        SDKCore.RemoteConfig.SetLocalOverrides("""{"levels":[{"number":3,"xp":30},{"number":1,"xp":10},{"number":2,"xp":20}]}""");
        Assert.Equal(20, BlackjackConfig.GetPlayerLevelData(2)!.XPPerLevel);
        SDKCore.RemoteConfig.SetLocalOverrides("""{"levels":[{"number":1,"xp":1}]}""");
        Assert.Equal(30, BlackjackConfig.GetPlayerLevelData(9)!.XPPerLevel);
        Assert.True(BlackjackConfig.GetPlayerLevelData(9)!.IsMaxLevel);
    }

    [Theory]
    [InlineData("table_configs", "[{ 'type': 'regular', 'table_id': 'Higher', 'unlock_level': 5, 'min_denomination': '5', 'max_denomination': 250.0 }]")]
    [InlineData("levels", "[{ 'number': 1, 'xp': 10 }, { 'number': 5, 'xp': 20, 'reward': 0 }, { 'number': 9 }]")]
    [InlineData("player_initial_balance", "'5000'")]
    [InlineData("daily_challenge_reward", "0")]
    [InlineData("ad_frequency", "'2.5'")]
    [InlineData("prompt_for_review_after_hands", "[]")]
    public void What_a_server_may_wish_takes_effect(string key, string json)
    {
        BlackjackConfig.ExpectValues();
        var wish = JToken.Parse(json);
        SDKCore.RemoteConfig.NewValuesFetched(new() { [key] = wish });
        Assert.Equal(wish, SDKCore.RemoteConfig.Get<JToken>(key), JToken.EqualityComparer);
    }

    [Theory]
    [InlineData("first_decision_point", AdCallTiming.FirstDecisionPoint)]
    [InlineData("First_Decision_Point", AdCallTiming.BeforeHand)]
    [InlineData("before_hand", AdCallTiming.BeforeHand)]
    public void Ads_come_before_the_hand_unless_told_otherwise(string text, AdCallTiming timing)
    {
        SDKCore.RemoteConfig.SetLocalOverrides(JSON.Serialize(new { ad_call_timing = text }));
        Assert.Equal(timing, BlackjackConfig.GetAdCallTiming());
    }
}
