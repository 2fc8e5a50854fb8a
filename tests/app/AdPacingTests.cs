/*
 * Checks when ads appear, what stands still under them and what they pay, by playing the game
 * headless against a test server and a test ad market. Publish changes what that server tells the
 * game, with AdsAt building the ad configuration, while SetLocalOverrides changes settings of the
 * game that already runs. WithPlacements and WithAnAdInEachRound build games whose ads are certain
 * to come. Ads and Player look up the current application at each use, so they need a running game
 * and still fit after a restart.
 */
using Backend;
using Blackjack;
using Engine;
using KestRune;
using Kestrune.Ads;
using Newtonsoft.Json.Linq;
using Platform;
using Tests.Screens;
using Xunit;

namespace Tests.App;

public sealed class AdPacingTests
{
    /// <summary>
    /// A hand that stands in the way of no ad: no blackjack, no new level, and a credit of 100 that
    /// covers the bet of 10. Tests change one field at a time to get a refusal.
    /// </summary>
    static readonly AdConditions PlainHand = new(Blackjack: false, Credit: 100, Bet: 10, LevelUp: false, SessionGameCount: 6);

    static BlackjackAds Ads => BlackjackApplication.Instance.BlackjackAds;

    static PlayerProfile Player => BlackjackApplication.Instance.PlayerProfile;

    /// <summary>
    /// Heard means exactly 0 decibels; a sound that is merely turned down counts as silent.
    /// </summary>
    static (bool Music, bool Ambience) Heard => (GameSounds.Music.Decibels == 0, GameSounds.Ambience.Decibels == 0);

    [Fact]
    public void In_a_plain_start_a_video_plays_in_silence_pays_only_when_watched_and_is_there_again()
    {
        using var game = new PlayedGame();
        // With the ambience off beforehand, the checks after each video show that only what was on
        // comes back.
        BlackjackApplication.GameSettings.AmbientNoiseEnabled = false;
        List<bool> answers = [];
        // The first video is watched and answers true, the second is closed and answers false. The
        // second one also proves that a new video was ready within the second of waiting.
        foreach (var leave in new[] { "AdContinue", "AdClose" })
        {
            Ads.ShowRewardedVideo(BlackjackAdsPlacements.BonusRewardedPlacement, answers.Add);
            Assert.Equal((false, false), Heard);
            game.Headless.Play($"tap {leave}\nwait 1");
            Assert.Equal((true, false), Heard);
        }

        Assert.Equal([true, false], answers);
        Assert.Equal((true, true, 0), (Ads.FirstAdShown, Ads.HasCachedRewardedVideo, Ads.Stats.InterstitialShowCount));
        Assert.Empty(game.Headless.Complaints());
    }

    [Fact]
    public void An_idle_game_with_its_server_and_its_ads_allocates_nothing()
    {
        using var game = new PlayedGame();
        game.Settle();
        // Both the server call and the ad loading must be over, or their work would count as
        // allocation of the idle game.
        Assert.True(SDK.GameServer.InitCallTask.IsCompleted && Ads.HasCachedInterstitial && Ads.HasCachedRewardedVideo);

        // The runtime itself allocates a few bytes now and then, so one clean stretch is enough. Polling would show in all of them.
        Assert.Contains(0, Enumerable.Range(0, 3).Select(_ => AllocatedIn(seconds: 5)));

        long AllocatedIn(double seconds)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            game.Run(seconds);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void As_packaged_a_newcomer_plays_forty_rounds_in_peace_and_then_sees_at_most_one_ad_in_ten_minutes()
    {
        using var game = new PlayedGame();
        // The test covers 120 rounds of 10 seconds, which at this frame time are 12,000 frames.
        game.Headless.FrameTime = TimeSpan.FromSeconds(0.1);
        game.Headless.Play("pause 1000\nwait 1");
        Assert.False(Ads.FirstAdShown);

        // The worst of luck: an ad is asked for as often as the least number of deals allows.
        SDK.RemoteConfig.SetLocalOverrides("{ ad_frequency: -100 }");
        List<int> roundsWithAds = [];
        for (var round = 1; round <= 120; round++)
        {
            Ads.IncrementDeals();
            Ads.TryShowInterstitial(PlainHand, BlackjackAdsPlacements.DefaultInterstitial);
            // An ad still up a round later would be listed again, so the list also shows that each
            // ad was gone after 10 seconds.
            if (Ads.IsShowingAd) roundsWithAds.Add(round);
            game.Run(seconds: 10);
        }

        // The first ad comes after the forty quiet rounds. From 48 to 112 are 64 rounds of 10
        // seconds, or 640 seconds, which is more than ten minutes.
        Assert.Equal([48, 112], roundsWithAds);
    }

    [Fact]
    public void The_table_asks_for_an_ad_only_after_a_plain_hand_that_is_due()
    {
        // The rows form one sequence, since deals add up from row to row and the minimum is 2. Row
        // 1 has one deal and is too early; row 2 brings the second, so the refusals up to row 6
        // come from the hand or the frequency. Row 7 is asked and the count starts again, so row 8
        // with one deal is refused and row 9 with two is not.
        using var game = new PlayedGame();
        (AdConditions Hand, int Deals, double Frequency, bool Asked)[] hands =
        [
            (PlainHand, 1, 3, false),
            (PlainHand with { Blackjack = true }, 1, 3, false),
            (PlainHand with { Credit = 9 }, 0, 3, false),
            (PlainHand with { LevelUp = true }, 0, 3, false),
            (PlainHand, 0, 4, false),
            (PlainHand, 0, 0.5, false),
            (PlainHand, 0, 3.9, true),
            (PlainHand, 1, 3, false), // the attempt counted, although the rules refused it
            (PlainHand, 1, 3, true),
        ];
        Assert.Equal(hands.Select(one => one.Asked), hands.Select(one => Ask(one.Hand, one.Deals, one.Frequency)));

        // Five deals are enough, but frequency 4 refuses this hand, so they stay on the count.
        Ask(PlainHand, deals: 5, frequency: 4);
        Ads.ShowRewardedVideo(BlackjackAdsPlacements.ShopRewardedPlacement, _ => { });
        game.Headless.Play("tap AdClose\nwait 1");
        // The rewarded video has cleared the count. The same call therefore gives false after the
        // first deal and true after the second.
        Assert.Equal((false, true), (Ask(PlainHand, deals: 1, frequency: 3), Ask(PlainHand, deals: 1, frequency: 3)));

        static bool Ask(AdConditions hand, int deals, double frequency)
        {
            SDK.RemoteConfig.SetLocalOverrides(
                JSON.Serialize(new { minimum_deals_between_ads = 2, ads_use_ad_freq_as_impression_per_hands = true, ad_frequency = frequency }));
            for (var deal = 0; deal < deals; deal++) Ads.IncrementDeals();
            return Ads.TryShowInterstitial(hand, BlackjackAdsPlacements.DefaultInterstitial);
        }
    }

    [Fact]
    public void The_ads_of_start_and_return_are_paid_for_until_the_player_buys_them_off()
    {
        using var game = WithPlacements("app_start", "app_resume");
        game.Run(seconds: 5);
        var paid = BlackjackConfig.AmountOfCoinsPerVideo;
        // The ad of the start has already paid by now. Taking one payment off must give the
        // initial balance, which shows that it paid exactly once.
        var start = Player.Credit - paid;
        Assert.Equal(SDK.RemoteConfig.GetLong("player_initial_balance"), start);

        game.Headless.Play("pause 120\nwait 1");
        Assert.False(Ads.IsShowingAd);
        game.Headless.Game.Lifecycle.SetPaused(true);
        // ToOffset keeps the instant and changes only the local time. A journey to another time
        // zone must not pass for a long absence.
        game.Headless.Game.Clock.SetNow(game.Headless.Game.Clock.Now.ToOffset(TimeSpan.FromHours(9)));
        game.Headless.Game.Lifecycle.SetPaused(false);
        game.Run(seconds: 1);
        Assert.False(Ads.IsShowingAd);
        // A pause of 120 brought no ad and 121 does, so the limit lies between them. Tapping
        // AdClose needs the ad to be there.
        game.Headless.Play("pause 121\ntap AdClose\nwait 1");
        Player.AdsDisabled = true;
        game.Headless.Play("pause 121\nwait 1");
        // Two ads were shown and paid, one at the start and one at the return. The last pause of
        // 121 adds nothing because the player has bought the ads off.
        Assert.Equal((2, start + (2 * paid)), (Ads.Stats.InterstitialShowCount, Player.Credit));
        // Rewarded videos stay available to a player without ads, as the player asks for them.
        Assert.True(Ads.ShowRewardedVideo(BlackjackAdsPlacements.TopUpRewardedPlacement).WasShown);
    }

    [Fact]
    public void A_won_challenge_has_one_ad_at_the_best_placement_that_gives_one()
    {
        using var game = WithPlacements("first_dc_win", "all_dc_wins");
        List<string?> shown = [];
        Ads.InterstitialWasShown += ad => shown.Add(ad.Placement);
        End(won: false, first: true);
        End(won: true, first: true);
        End(won: true, first: false);
        // With the better placement barred, the same kind of win has to fall back on the next one.
        Ads.RegisterCustomInterstitialRestriction("test", placement => placement != "first_dc_win");
        End(won: true, first: true);
        Player.AdsDisabled = true;
        End(won: true, first: true);

        // The lost challenge and the win with ads disabled show nothing. The second all_dc_wins is
        // the fallback from the barred placement.
        Assert.Equal(["first_dc_win", "all_dc_wins", "all_dc_wins"], shown);
        // The win with ads disabled counts too: four of the five challenges were won.
        Assert.Equal(4, Ads.DcWinFrequencyCounter);

        void End(bool won, bool first)
        {
            var step = new ShowDcWinAdAction(won, first);
            var coveredAtItsEnd = new Completion<bool>();
            // Subscribed before Execute, as the step may finish within that call. It notes whether
            // an ad is up at the very moment of finishing, since the step must not end under one.
            step.Finished += _ => coveredAtItsEnd.Complete(Ads.IsShowingAd);
            step.Execute();
            Assert.False(game.Headless.ResultOf(coveredAtItsEnd.Task));
            game.Run(seconds: 1);
        }
    }

    [Theory]
    [InlineData("before_hand", "10,9,K,8,A,9,K,8", "tap Stand", 5)]
    [InlineData("first_decision_point", "A,9,K,8", "wait 0", -5)]
    public void Auto_deal_stands_still_for_as_long_as_an_ad_is_up(string timing, string cards, string steps, long chipsUnderTheAd)
    {
        using var game = WithAnAdInEachRound(timing, cards);
        var before = Player.Credit;
        game.Play("tap Chip_5", "tap AutoDeal", steps);
        RunUntilAnAdIsUp(game);
        // Credit and number of cards are compared before and after a minute under the ad; a hand
        // dealt or settled in that time would change one of them.
        var dealt = game.Headless.Game.Scenes.All<CardView>().Count();
        game.Run(seconds: 60);
        Assert.Equal((before + chipsUnderTheAd, dealt), (Player.Credit, game.Headless.Game.Scenes.All<CardView>().Count()));

        // Holds back further ads, so that the rest of the round can run to its end.
        SDK.RemoteConfig.SetLocalOverrides("{ minimum_deals_between_ads: 100 }");
        game.Play("tap AdClose", "tap StopAutoDeal", "wait 12");
        // Ace and king pay 7 on the bet of 5, three to two without the half chip. In the first
        // case the 5 won before the ad stays as well, which makes 12. In the second the 5 missing
        // under the ad was only the stake, so Max turns -5 into 0 and 7 remain.
        Assert.Equal(before + Math.Max(chipsUnderTheAd, 0) + 7, Player.Credit);
        Assert.Empty(game.Headless.Errors());
    }

    [Theory]
    [InlineData("tap Settings", "key Escape")]
    [InlineData("tap AdsRemoval", "tap StoreCancel\ntap Yes")]
    [InlineData("wait 0", "tap Claim", 2)]
    public void No_ad_comes_over_what_is_open_or_with_a_new_level_but_the_next_round_brings_it(string open, string close, int roundsToLevel = 9)
    {
        using var game = WithAnAdInEachRound("before_hand", "10,9,K,8,10,9,K,8,10,9,K,8");
        // Sets the experience so that the new level comes after the given number of bets of 5.
        // Nine keeps it out of the test; two puts it at the end of the second round, where the ad
        // would be due.
        Player.XP = Player.LevelData!.XPPerLevel - (roundsToLevel * PlayerProfile.GetXpGainFromBet(5));
        game.Play("tap Chip_5", "tap Deal", "tap Stand", "tap AdClose", "tap Deal", "tap Stand", open, "wait 8");
        Assert.False(Ads.IsShowingAd);
        // The last tap fails if the third round brings no ad, so it serves as the check.
        game.Play(close, "tap Deal", "tap Stand", "tap AdClose");
    }

    [Fact]
    public void The_ad_of_the_start_waits_until_the_player_has_answered_about_consent()
    {
        using var game = new PlayedGame(arguments: ["--consent_required"], prepare: game => Publish(game, AdsAt("app_start")));
        Assert.False(Ads.IsShowingAd);
        // Refusing is an answer too: the ad comes all the same.
        game.Play("tap RefuseAll", "wait 1");
        Assert.True(Ads.IsShowingAd);
    }

    [Fact]
    public void The_ad_of_the_start_covers_no_running_hand_and_that_of_a_return_leaves_its_player_free()
    {
        // The delay makes the first ad arrive late, when the hand is already dealt and waits for
        // the player.
        string[] arguments = ["--debug", "--cards", "10,9,K,8", AdMarket.Delay.Argument, "12"];
        using var game = new PlayedGame(arguments: arguments, prepare: game => Publish(game, AdsAt("app_start", "app_resume")));
        game.Play("tap Chip_25", "tap Deal", "wait 20");
        // The ad is loaded but held back, because the hand still runs.
        Assert.Equal((false, true), (Ads.IsShowingAd, Ads.HasCachedInterstitial));

        game.Play("pause 121", "tap AdClose", "wait 0.2", "try Stand", "wait 0.2");
        // The player no longer has the turn, so the tap on Stand right after the ad was taken.
        Assert.False(BlackjackTableController.Instance.WaitingForPlayerTurn);
        game.Play("wait 15");
        Assert.True(Ads.IsShowingAd);
    }

    [Theory]
    [InlineData(AdConduct.FailsToShow, 4)]
    [InlineData(AdConduct.Fills, 9)]
    public void An_ad_that_fails_or_vanishes_without_a_word_lets_the_game_go_on(AdConduct conduct, double seconds)
    {
        using var game = WithAnAdInEachRound("before_hand", "10,9,K,8,10,9,K,8");
        // Set once the game runs, and before the round whose ad is to go wrong.
        AdMarket.Max.Value = conduct;
        game.Play("tap Chip_5", "tap AutoDeal", "tap Stand");
        RunUntilAnAdIsUp(game);
        game.Run(seconds: 0.1);
        // Destroying the window takes the ad away without any report to the game, which then has
        // to notice by itself.
        if (conduct == AdConduct.Fills) game.Headless.Game.Scenes.Find("AdWindow")!.Destroy();
        game.Run(seconds);
        // Waiting for the player means that auto deal has gone on to the second hand.
        Assert.True(BlackjackTableController.Instance.WaitingForPlayerTurn);
    }

    [Fact]
    public void A_won_challenge_does_not_wait_for_an_ad_that_vanished_without_a_word()
    {
        using var game = WithPlacements("first_dc_win", "all_dc_wins");
        // The task is kept and not awaited, so that the window can vanish while it is pending.
        var ad = Ads.TryShowDcWinInterstitial(won: true, wonPreviously: true);
        game.Run(seconds: 0.1);
        game.Headless.Game.Scenes.Find("AdWindow")!.Destroy();
        game.Run(seconds: 6);
        // This is false for a failed or cancelled task as well, so giving up on the ad has to
        // count as a normal end.
        Assert.True(ad.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_tap_that_finds_no_ad_gives_the_game_and_its_sound_back()
    {
        using var game = new PlayedGame();
        Ads.AdBlocker.Enable();
        // The blocker takes the taps, so the chip can't be reached. The next script taps the
        // blocker itself, which has to lift it.
        Assert.Throws<ScriptException>(() => game.Headless.Play("tap Chip_25"));
        game.Headless.Play("tap AdBlocker\ntap Chip_25");
        Assert.Equal((true, true), Heard);
    }

    [Theory]
    [InlineData("{ enable_banners: 'perhaps' }", false)]
    [InlineData(
        "{ placements: { p: { interstitial: { ad_frequency_restrictions: { rules: [{}, { rules: [{}, { min_time_between_interstitials: 'long' }] }] } } } } }",
        false)]
    [InlineData("''", true)]
    public void A_configuration_that_cannot_be_read_leaves_the_last_good_one_in_force_at_every_start(string unreadable, bool wasServedOne)
    {
        // Without a served configuration the game falls back on the one it comes with, whose only
        // placement is "interstitial".
        using var game = wasServedOne ? WithPlacements("served") : new PlayedGame();
        var credit = Player.Credit;
        Publish(game, JToken.Parse(unreadable));
        // The second start shows that the unreadable configuration wasn't stored during the first.
        for (var start = 0; start < 2; start++)
        {
            // With the server's answer two seconds late, each start has to begin with what the
            // game has stored.
            game.Server.Disturb("/v4/init", Trouble.Delay(TimeSpan.FromSeconds(2)));
            game.KillAndRestart();
            Assert.Equal((false, credit), (Ads.IsShowingAd, Player.Credit));

            // The pause is longer than the 121 that brings a return ad elsewhere, but neither
            // configuration in force has such a placement.
            game.Play("pause 200", "wait 2");
            Assert.Equal((false, true, true), (Ads.IsShowingAd, Ads.HasCachedInterstitial, Ads.HasCachedRewardedVideo));
            Assert.Equal([wasServedOne ? "served" : "interstitial"], Ads.AdsConfigManager.Config!.Placements!.Keys);
        }
    }

    [Fact]
    public void The_example_for_testers_fills_every_slot()
    {
        using var game = new PlayedGame(prepare: game => game.Server.InitCalls.PublishAdsExample());
        game.Run(seconds: 20);
        var slots = Ads.InterstitialAdSlotLoaders.Concat(Ads.RewardedVideoAdSlotLoaders).Cast<AdSlotLoader>();
        // The slot's name is the message, so a failure tells which one stayed empty.
        Assert.All(slots, slot => Assert.True(slot.IsLoaded, slot.Name));
        Assert.Empty(game.Headless.Complaints());
    }

    /// <summary>
    /// The settings are published in prepare, so the first start already gets them. The short ad
    /// length lets ads end by themselves.
    /// </summary>
    static PlayedGame WithPlacements(params string[] placements) => new(prepare: game =>
    {
        AdMarket.Length.Value = 1;
        Publish(game, AdsAt(placements));
    });

    static PlayedGame WithAnAdInEachRound(string timing, string cards) => new(arguments: ["--debug", "--cards", cards], prepare: game =>
    {
        // Long enough that an ad stays up until the test closes it, even through a minute of
        // waiting.
        AdMarket.Length.Value = 1000;
        var settings = (JObject)game.Server.InitCalls.ForEverybody["settings"]!;
        // Merge changes only the settings named here and leaves the others of the server as they
        // are.
        settings.Merge(JObject.Parse($$"""
            { ad_call_timing: '{{timing}}', minimum_deals_between_ads: 0, ad_frequency: -100, ads_skip_ad_on_blackjack: false }
            """));
        Publish(game, AdsAt("interstitial"));
    });

    static void RunUntilAnAdIsUp(PlayedGame game)
    {
        // Goes frame by frame to stop as soon as the ad is up. The limit of 1000 frames turns a
        // missing ad into a failed check instead of an endless loop.
        for (var frames = 0; frames < 1000 && !Ads.IsShowingAd; frames++) game.Headless.Frame();
        Assert.True(Ads.IsShowingAd);
    }

    static JToken AdsAt(params string[] placements)
    {
        // The copy is changed, so the configuration that the game itself reads stays as it is.
        var config = SDK.RemoteConfig.Get<JObject>("ad_remote_config")!.DeepClone();
        // Replaces all placements by the given ones. The probability of 1 leaves nothing to
        // chance.
        config["placements"] = JObject.FromObject(placements.ToDictionary(name => name, _ => new { interstitial_probability = 1 }));
        return config;
    }

    /// <summary>
    /// Changes only what the server will answer. A game gets it with its init call, so tests
    /// publish in prepare or restart the game afterwards.
    /// </summary>
    static void Publish(PlayedGame game, JToken config) => game.Server.InitCalls.ForEverybody["settings"]!["ad_remote_config"] = config;
}
