using Kestrune.Ads;
using Xunit;
using static Tests.Sdk.Ads.AdsStage;

namespace Tests.Sdk.Ads;

/// <summary>Shows, failures, expiries, pauses, new configurations and exceptions in a random order, with a look at the ads after each.</summary>
static class AdsTurmoil
{
    const string Pairs = "placements: { here: { interstitial_probability: 0.8, interstitial_back_to_back_frequency: 1 } },";

    static readonly string[] Configs =
    [
        "",
        "ads_enable_rewarded_instead_interstitial: true, ad_request_refresh_period: 0",
        Slots($"a: {{ adunits: [{Unit("c", "request_count_limit: 1")}, {Unit("")}, {Unit("d")}] }}"),
        Slots($"b: {{ adunits: [{{ adunit: {{}} }}, {Unit("b")}] }}"),
        $"rewarded_video_adslots: {{ adslots: {{ rv: {{ adunits: [{Unit("rv2", "cpm_floor: null")}] }} }} }}",
        "interstitial_adslots: null, rewarded_video_adslots: { adslots: { rv: null } }",
    ];

    public static void Play(int steps)
    {
        using var stage = new AdsStage(Pairs);
        var (ads, source, random) = (stage.Ads, stage.Source, new Random(1));
        var (announced, ended, rewards, pairs) = (0, 0, 0, 0);
        ads.AdWasShown += shown => (ended, pairs) = (ended + 1, pairs + shown.Ads.Count - 1);
        (AdShowResult Result, bool IsVideo)? running = null;
        Action<bool>? spentCallback = null;

        for (var step = 0; step < steps; step++)
        {
            var watched = false;
            switch (random.Next(15))
            {
                case 0: Ask(() => ads.ShowInterstitial("here"), isVideo: false); break;
                case 1: Ask(() => ads.ShowRewardedVideo("shop"), isVideo: true); break;
                case 2 or 3 or 4 when Any(source.Unanswered) is { } id: source.Fill(id, revenue: Any([0.001, 0.02, -1, double.NaN])); break;
                case 5 when Any(source.Unanswered) is { } id: source.Refuse(id); break;
                case 6 or 7 when source.OnScreen != null: spentCallback = source.Play(watched = random.Next(2) == 0); break;
                case 8 when source.OnScreen != null: source.FailToDisplay(); break;
                case 9: source.Broken = random.Next(6) == 0; break;
                case 10: source.Stale.Add(Any(["a", "b", "c", "rv"])!); break;
                case 11: stage.Publish(Pairs + Any(Configs)); break;
                case 12: Any<Action>([stage.Proxy.StartSession, () => stage.Proxy.StayAway(30)])!(); break;
                case 13: spentCallback?.Invoke(true); break;
                default: stage.Headless.Frame(); break;
            }

            var covered = source.OnScreen != null;
            Assert.Equal((step, 0, covered, covered), (step, source.Overlaps, ads.IsShowingAd, stage.Cover.Active));
            if (running is not var (result, wasVideo)) continue;
            Assert.Equal(!covered, result.Task.IsCompleted);
            if (covered) continue;
            if (wasVideo) Assert.Equal(watched, result.Task.Result);
            if (wasVideo && watched) rewards++;
            running = null;
        }

        Assert.Equal(announced, ended + (running == null ? 0 : 1));
        Assert.All(stage.Headless.Lines.Where(line => line.Error != null), line => Assert.Equal("Broken source", line.Text));
        Assert.True(rewards > steps / 500 && pairs > 0, $"Too little happened: {rewards} rewards, {pairs} pairs");

        T? Any<T>(IReadOnlyList<T> choices) => choices.Count == 0 ? default : choices[random.Next(choices.Count)];

        void Ask(Func<AdShowResult> show, bool isVideo)
        {
            ads.AdWillBeShown += Count;
            var result = show();
            ads.AdWillBeShown -= Count;
            if (result.WasShown) running = (result, isVideo);
            else Assert.True(result.Task is { IsCompleted: true, Result: false });
        }

        void Count(AdWillBeShownEventArgs _) => announced++;
    }
}
