/*
 * Checks how BlackjackConfig reads its values from SDKCore.RemoteConfig, and which fetched values
 * are taken, refused or kept. Values come in either as local overrides or through
 * NewValuesFetched, before which the tests call ExpectValues. Refusals are looked for in the lines
 * of the headless game. StartAgain replaces the RemoteConfig object within the running test, so
 * whatever is still found afterwards was kept outside the old object.
 */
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
        // A constant pattern on a boxed value matches only its own type, so int, long and float
        // each need their own zero here.
        var missing = typeof(BlackjackConfig).GetProperties(BindingFlags.Static | BindingFlags.Public)
            .Where(property => property.GetValue(null) is null or 0 or 0L or 0f);
        Assert.Empty(missing.Select(property => property.Name));
        // Reading the packaged values must not bring up a single complaint either.
        Assert.Empty(game.Lines);
    }

    [Fact]
    public void Tables_are_found_by_any_spelling_but_rewards_only_by_the_right_one()
    {
        // The table comes back with its own spelling, not with the one asked for. An unknown table
        // gives null, an unknown reward key gives 0.
        Assert.Equal("GardenRoom", BlackjackConfig.GetRegularTableConfig("gardenroom")!.TableId);
        Assert.Null(BlackjackConfig.GetRegularTableConfig("Nowhere"));
        Assert.NotEqual(0, BlackjackConfig.GetChipsRewardValueByNotificationKey("small"));
        Assert.Equal(0, BlackjackConfig.GetChipsRewardValueByNotificationKey("Small"));
    }

    [Fact]
    public void Levels_stay_as_they_were_when_first_asked_for()
    {
        // The list is out of order on purpose: level 2 must give 20 although its entry comes last.
        SDKCore.RemoteConfig.SetLocalOverrides("""{"levels":[{"number":3,"xp":30},{"number":1,"xp":10},{"number":2,"xp":20}]}""");
        Assert.Equal(20, BlackjackConfig.GetPlayerLevelData(2)!.XPPerLevel);
        SDKCore.RemoteConfig.SetLocalOverrides("""{"levels":[{"number":1,"xp":1}]}""");
        // The second list would give 1 here. The answer is still 30, from level 3 of the first
        // list, because a level beyond the last one gets the data of the last.
        Assert.Equal(30, BlackjackConfig.GetPlayerLevelData(9)!.XPPerLevel);
        Assert.True(BlackjackConfig.GetPlayerLevelData(9)!.IsMaxLevel);
    }

    /// <summary>
    /// These are odd but accepted: numbers written as text, a level without xp, levels out of
    /// order, a level 0, level 2 given twice, an empty list and plain zeros.
    /// </summary>
    [Theory]
    [InlineData("table_configs", "[{ 'type': 'regular', 'table_id': 'Higher', 'unlock_level': 5, 'min_denomination': '5', 'max_denomination': 250.0 }]")]
    [InlineData("levels", "[{ 'number': 1, 'xp': 0 }, { 'number': 3 }, { 'number': 2, 'xp': 20, 'reward': 0 }]")]
    [InlineData("levels", "[{ 'number': 1 }]")]
    [InlineData("levels", "[{ 'number': 1 }, { 'number': 2 }]")]
    [InlineData("levels", "[{ 'number': 2, 'xp': 20 }, { 'number': 0 }, { 'number': 1 }, { 'number': 2 }, { 'number': 3 }]")]
    [InlineData("player_initial_balance", "'5000'")]
    [InlineData("daily_challenge_reward", "0")]
    [InlineData("amount_of_coins_per_video", "0")]
    [InlineData("timer_for_coins_without_ads", "2000000")]
    [InlineData("ad_frequency", "'2.5'")]
    [InlineData("prompt_for_review_after_hands", "[]")]
    public void What_a_server_may_wish_takes_effect_at_later_starts_too(string key, string json)
    {
        BlackjackConfig.ExpectValues();
        var wish = JToken.Parse(json);
        SDKCore.RemoteConfig.NewValuesFetched(new() { [key] = wish });
        // The tokens are compared in depth, so the value must be handed on as it was sent: '5000'
        // stays text and isn't turned into a number.
        Assert.Equal(wish, SDKCore.RemoteConfig.Get<JToken>(key), JToken.EqualityComparer);

        // Nothing is fetched after this, so the second comparison holds only if the value was
        // stored when it first arrived.
        StartAgain();
        Assert.Equal(wish, SDKCore.RemoteConfig.Get<JToken>(key), JToken.EqualityComparer);
    }

    /// <summary>
    /// The second argument is a piece of the expected explanation: the path of the bad entry, such
    /// as [1].xp for the second level, or words from the rule that was broken. Some rules span two
    /// keys. A balance of 4000 comes with tables that are no list, and is too little for the 5000
    /// that the table in force asks for. Likewise, of two tables where one opens at level 9, the
    /// other asks 9000 of a player who starts with 8000.
    /// </summary>
    [Theory]
    [InlineData("{ 'levels': [{ 'number': 1, 'xp': 10 }, { 'number': 2, 'xp': '5,000' }] }", "[1].xp")]
    [InlineData("{ 'levels': [{ 'number': 1, 'xp': 10 }, { 'number': 2, 'xp': 50, 'reward': null }] }", "[1].reward")]
    [InlineData("{ 'levels': [{ 'number': 1, 'xp': 10 }, null] }", "[1]")]
    [InlineData("{ 'levels': [{ 'number': 1 }, { 'number': 2 }, { 'number': 3, 'xp': 10 }] }", "Every round")]
    [InlineData("{ 'levels': [{ 'number': 1, 'xp': 10 }, { 'number': 2 }, { 'number': 3 }, { 'number': 4 }] }", "Every round")]
    [InlineData("{ 'levels': [] }", "numbered")]
    [InlineData("{ 'levels': [{ 'number': 1, 'xp': 10 }, { 'number': 22, 'xp': 20 }, { 'number': 3 }] }", "numbered")]
    [InlineData("{ 'table_configs': [{ 'type': 'regular', 'min_denomination': 9000 }], 'player_initial_balance': '9,500' }", "could not bet")]
    [InlineData("{ 'player_initial_balance': 4000, 'table_configs': 'odd' }", "could not bet")]
    [InlineData("{ 'table_configs': [{ 'type': 'regular', 'unlock_level': 9 }, { 'type': 'regular', 'min_denomination': 9000 }] }", "could not bet")]
    [InlineData("{ 'player_initial_balance': 0 }", "1 to")]
    [InlineData("{ 'table_configs': [{ 'type': 'odd' }] }", "\"odd\"")]
    [InlineData("{ 'catalogue_on': 'perhaps' }", "Boolean")]
    public void A_slip_changes_nothing_and_is_explained(string settings, string why)
    {
        BlackjackConfig.ExpectValues();
        // These values take effect first, so that a slip has something to spoil and rules that
        // span several keys have known numbers to work with.
        const string good = """
            {
              'levels': [{ 'number': 1, 'xp': 10 }, { 'number': 2, 'xp': 20 }], 'player_initial_balance': 8000, 'catalogue_on': '0',
              'table_configs': [{ 'type': 'regular', 'table_id': 'Dear', 'min_denomination': 5000 }]
            }
            """;
        SDKCore.RemoteConfig.NewValuesFetched(JSON.Deserialize<Dictionary<string, object?>>(good));
        var slip = JSON.Deserialize<Dictionary<string, object?>>(settings)!;
        string[] keys = [.. slip.Keys];
        var before = InForce();
        // The good values must pass without a word, or a complaint about them could be taken for
        // one about the slip.
        Assert.Empty(game.Lines);

        SDKCore.RemoteConfig.NewValuesFetched(slip);
        Assert.Equal(before, InForce());
        // Exactly one line may match, and it must name each key of the slip, so a conflict between
        // two settings is explained once with both names.
        Assert.Single(game.Lines, line => line.Text.Contains(why, StringComparison.Ordinal) && keys.All(line.Text.Contains));
        StartAgain();
        // A slip that had been stored in spite of the refusal would show up only now, after the
        // new start.
        Assert.Equal(before, InForce());

        // Only the keys of the slip are compared, as serialized text, so that numbers and text
        // stay distinguishable.
        string InForce() => string.Join('\n', keys.Select(key => JSON.Serialize(SDKCore.RemoteConfig.Get<JToken>(key))));
    }

    [Fact]
    public void A_table_that_makes_no_sense_costs_only_itself()
    {
        BlackjackConfig.ExpectValues();
        SDKCore.RemoteConfig.NewValuesFetched(new()
        {
            ["table_configs"] = JToken.Parse("[null, { 'type': 'regular', 'table_id': 'A' }, { 'type': 'regular', 'table_id': 'B', 'position': 'x' }]"),
        });
        // The tables are read twice, yet the journal holds just one line for each bad table: a
        // complaint isn't repeated with each reading. The line about [2] comes before the one
        // about [0].
        for (var time = 0; time < 2; time++) Assert.Equal("A", Assert.Single(BlackjackConfig.TableConfigs!).TableId);
        Assert.Collection(game.Lines, line => Assert.Contains("[2]", line.Text), line => Assert.Contains("[0]", line.Text));

        // A list without one usable table leaves the earlier one in force, but doesn't hold back
        // the balance that came with it.
        SDKCore.RemoteConfig.NewValuesFetched(new() { ["table_configs"] = JToken.Parse("[null]"), ["player_initial_balance"] = 7000L });
        Assert.Equal("A", Assert.Single(BlackjackConfig.TableConfigs!).TableId);
        Assert.Equal(7000, BlackjackConfig.PlayerInitialBalance);
    }

    /// <summary>
    /// The text must match to the letter: capitals are enough to fall back to BeforeHand.
    /// </summary>
    [Theory]
    [InlineData("first_decision_point", AdCallTiming.FirstDecisionPoint)]
    [InlineData("First_Decision_Point", AdCallTiming.BeforeHand)]
    [InlineData("before_hand", AdCallTiming.BeforeHand)]
    public void Ads_come_before_the_hand_unless_told_otherwise(string text, AdCallTiming timing)
    {
        // The name of the anonymous property becomes the key of the setting, so it has to be
        // spelled like the key.
        SDKCore.RemoteConfig.SetLocalOverrides(JSON.Serialize(new { ad_call_timing = text }));
        Assert.Equal(timing, BlackjackConfig.GetAdCallTiming());
    }

    // The screen's size is looked up before the game has said what it expects.
    static void StartAgain()
    {
        SDKCore.RemoteConfig = new();
        SDKCore.RemoteConfig.GetInt("any");
        BlackjackConfig.ExpectValues();
    }
}
