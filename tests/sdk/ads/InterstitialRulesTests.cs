/*
 * Checks which requests for an interstitial the configured restrictions let through, by replaying
 * a short script of steps on a fresh AdsStage. Play puts the restrictions under the placement
 * "here", runs the steps and writes down what came of each; PlayRule does the same for a single
 * frequency rule. The result is compared with the script itself, so a wrong decision shows up at
 * its place in the text. Time moves only by the steps and the frames that the stage runs.
 */
using Engine;
using Kestrune.Ads;
using Xunit;

namespace Tests.Sdk.Ads;

public sealed class InterstitialRulesTests
{
    /// <summary>
    /// A rule of unknown type does not block, which makes it a rule that passes.
    /// </summary>
    const string Passes = "{ type: 'unheard_of' }";
    /// <summary>
    /// Fails as long as the script has no "r", because the count is taken from where the counter
    /// stood at the start, not from zero.
    /// </summary>
    const string Fails = "{ type: 'custom', key: 'rounds', min_count_between_interstitials: 1 }";

    // Steps: "+" and "-" ask for an ad and expect one or none, "v" plays a video, "r" counts a round, "30" waits, "~30" stays away,
    // "b" sets the clock back.
    [Theory]
    [InlineData("newcomers_restrictions: { block_first_impressions: 2 }", "1 - - + +")]
    [InlineData("newcomers_restrictions: { block_first_impressions: 2, first_session_only: true }", "+")]
    [InlineData("newcomers_restrictions: { block_first_seconds: 60 }", "~100 30 - 31 +")]
    [InlineData("newcomers_restrictions: { block_first_seconds: 60, timer_counts_in_background: true }", "- ~100 +")]
    [InlineData("newcomers_restrictions: { custom_counter_key: 'rounds', block_custom_counter: 8 }", "1 r - r +")]
    [InlineData("newcomers_restrictions: { custom_counter_key: 'mood', block_custom_counter: 8 }", "1 +")]
    [InlineData("impression_restrictions: { min_cpm_value: 10 }", "+")]
    [InlineData("impression_restrictions: { min_cpm_value: 10.1 }", "-")]
    [InlineData("ad_frequency_restrictions: { operator: 'and' }", "+")]
    [InlineData("ad_frequency_restrictions: { operator: 'or' }", "-")]
    [InlineData("ad_frequency_restrictions: { rules: [{ operator: 'and' }] }", "-")]
    [InlineData($"ad_frequency_restrictions: {{ operator: 'and', rules: [{{ operator: 'or', rules: [{Fails}, {Passes}] }}] }}", "+")]
    [InlineData($"ad_frequency_restrictions: {{ operator: 'or', rules: [{{ operator: 'and', rules: [{Fails}, {Passes}] }}] }}", "-")]
    public void The_restrictions_of_a_placement_decide(string restrictions, string steps) => Play(restrictions, steps);

    /// <summary>
    /// The gap is 60 seconds, and exactly 60 is still too short, hence "60 - 1 +". A multiplier of
    /// 1.5 asks for 90 after the first ad and 135 after the second, which the maximum cuts to 120.
    /// An adjustment of -25 asks for 35 and then 10, which the minimum lifts to 20. Time away
    /// counts only with timer_counts_in_background.
    /// </summary>
    [Theory]
    [InlineData("", "+ 60 - 1 + v ~100 - 61 v +")]
    [InlineData("timer_counts_in_background: true", "+ ~61 +")]
    [InlineData("", "+ b 61 +")]
    [InlineData("reset_timer_after_rewarded_video: true", "v - 61 +")]
    [InlineData("reset_timer_after_interstitial: false", "+ +")]
    [InlineData("min_time_placements: ['shop']", "+ + v -")]
    [InlineData("min_time_placements: ['any']", "v - 61 + -")]
    [InlineData("min_time_multiplier: 1.5, min_time_max_value: 120", "+ 90 - 1 + 120 - 1 +")]
    [InlineData("min_time_adjustment: -25, min_time_min_value: 20", "+ 35 - 1 + 20 - 1 +")]
    [InlineData("min_time_between_interstitials_per_network: { net_a: 5 }, min_time_min_value: 20", "+ 6 + v 6 -")]
    public void A_minute_between_interstitials_is_measured_as_the_rule_says(string more, string steps) =>
        PlayRule($"type: 'time_based', min_time_between_interstitials: 60, {more}", steps);

    /// <summary>
    /// The counter starts at 7, so the first row refuses at 8, allows at 9, refuses at 10 and
    /// allows at 11; the video changes nothing. With the reset, the video at 9 moves the start
    /// there, and 11 is the next to pass. A key that holds text or that nobody registered does not
    /// block.
    /// </summary>
    [Theory]
    [InlineData("key: 'rounds'", "r - r + r - v r +")]
    [InlineData("key: 'rounds', reset_timer_after_rewarded_video: true", "r r v r - r +")]
    [InlineData("key: 'mood'", "+ +")]
    [InlineData("key: 'nobody_counts_this'", "+ +")]
    public void Two_steps_of_a_counter_between_interstitials_are_counted_as_the_rule_says(string more, string steps) =>
        PlayRule($"type: 'custom', min_count_between_interstitials: 2, {more}", steps);

    /// <summary>
    /// The static decrease comes off before the multiplier: (60 - 2) * 0.5 = 29, then (29 - 2) *
    /// 0.5 = 13.5. That is still above 10, so the third request passes only because the floor
    /// applies to two checks.
    /// </summary>
    [Fact]
    public void The_price_asked_of_a_newcomers_ads_falls_with_every_check() => Play(
        "",
        "- - +", // 60, 29, 14 would be asked of an ad that earns 10, but only twice
        "newcomers_cpm_restrictions: { initial_floor: 60, static_decrease: 2, multiplier_decrease: 0.5, applies_for_first_n_ad_checks: 2 }");

    [Fact]
    public void Every_check_is_reported_in_its_order_unless_a_tester_has_switched_them_off()
    {
        // An empty placement has no interstitial_probability, so the probability check refuses.
        // The later checks are reported all the same, as the first refusal does not end the list.
        using var stage = new AdsStage("placements: { here: {} }");
        stage.Ads.RegisterCustomInterstitialRestriction("first", _ => true);
        stage.Ads.RegisterCustomInterstitialRestriction("second", _ => true);
        stage.Ads.UnregisterCustomInterstitialRestriction("first");
        stage.Ads.RegisterCustomInterstitialRestriction("third", placement => placement != "here");
        // Registering a known name again replaces its function but keeps its place, so "second" is
        // still reported before "third".
        stage.Ads.RegisterCustomInterstitialRestriction("second", _ => false);
        Assert.False(stage.PlayInterstitial());
        Assert.Equal(
            "newcomers_result True, frequency_result True, probability_result False, interstitial_cpm_result True, " +
            "newcomers_cpm_result True, second False, third False",
            string.Join(", ", stage.Last("Ad_Check").Take(7).Select(check => $"{check.Key} {check.Value}")));

        // "second" refuses any placement, yet this one shows its ad, so custom restrictions do not
        // hold it back.
        Assert.True(stage.PlayInterstitial(Placements.InterstitialAlwaysShow.Id));
        RunningGame.Current.Settings.SetInt("KRN_AdManager_RulesBypassEnabled", 1);
        Assert.True(stage.PlayInterstitial());
        Assert.Equal(["debug_always_pass"], stage.Last("Ad_Check").Keys);
        // Two ads were shown by now, but the count of the newcomer has gone up by only one.
        Assert.Equal(1, stage.Ads.AdsConfigManager.NewcomersIntertstitialCount);
    }

    /// <summary>
    /// Wraps the rule in two "and" groups of one member each, so the decision is that of the rule
    /// alone.
    /// </summary>
    static void PlayRule(string rule, string steps) =>
        Play($"ad_frequency_restrictions: {{ operator: 'and', rules: [{{ operator: 'and', rules: [{{ {rule} }}] }}] }}", steps);

    static void Play(string restrictions, string steps, string config = "")
    {
        // A probability of 1 takes chance out of the result and leaves the restrictions to decide.
        var placement = $"{{ interstitial_probability: 1, interstitial: {{ {restrictions} }} }}";
        using var stage = new AdsStage($"placements: {{ here: {placement} }}, {config}");
        // Starts above zero to tell a total from a difference: block_custom_counter: 8 compares
        // the total, refusing at 8 and allowing at 9, while the frequency rules count from 7.
        var rounds = 7;
        stage.Ads.RegisterCustomCounter("rounds", () => rounds);
        stage.Ads.SetUserAttribute("mood", "fine");
        // Select is lazy: the steps run one after another while string.Join reads them, and must
        // be read only once, since each changes the stage.
        var played = steps.Split(' ').Select(step =>
        {
            if (step is "+" or "-") return stage.PlayInterstitial() ? "+" : "-";
            if (step == "v") stage.PlayRewardedVideo();
            else if (step == "r") rounds++;
            else if (step == "b") stage.Headless.Game.Clock.SetNow(stage.Headless.Game.Clock.Now.AddHours(-2));
            else if (step is ['~', .. var away]) stage.Proxy.StayAway(int.Parse(away));
            else stage.Headless.Run(int.Parse(step));
            // Steps other than "+" and "-" return themselves, so only a decision about an ad can
            // make the texts differ.
            return step;
        });
        Assert.Equal(steps, string.Join(' ', played));
    }
}
