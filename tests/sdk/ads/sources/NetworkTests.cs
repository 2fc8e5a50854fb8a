using Kestrune.Ads;
using Platform;
using Xunit;
using static Tests.Sdk.Ads.SourcesStage;

namespace Tests.Sdk.Ads;

public sealed class NetworkTests : IDisposable
{
    readonly SourcesStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_request_waits_for_its_adapter_and_takes_the_test_mode_of_that_moment()
    {
        AdMarket.Delay.Value = 3;
        stage.Start(Interstitials(Unit("google", "int")) + "mediation_settings: { moloco: { android_app_key: 'key' } }");
        // Start has used up 2 of the 3 seconds of delay, so this switch comes before the adapter
        // does and has to show in its TestMode.
        NativeAdProvider.TestMode = true;
        stage.Run(5);
        Assert.True(stage.Interstitial.IsLoaded && NetworkAdapter.Made["google"].TestMode);
        Assert.Equal("{}", NetworkAdapter.Made["google"].SettingsJson);
        Assert.Equal("""{"ios_app_key":null,"android_app_key":"key"}""", NetworkAdapter.Made["moloco"].SettingsJson);
    }

    [Theory]
    [InlineData("", "null", -1)]
    [InlineData("creative_id: '2026-03-02T10:00:00', revenue: 2", "2026-03-02T10:00:00", 2)]
    [InlineData("creative_id: null, revenue: 0.25", null, 0.25)]
    public void An_adapter_need_not_name_creative_and_revenue(string members, string? creative, double revenue)
    {
        stage.Start(Interstitials(Unit("google", "int")));
        // Without members the text ends in a comma that the parser must accept. A missing
        // creative_id reads "null", an explicit null stays null, and one that looks like a date
        // must come back as the same text.
        var message = $"{{ action: 'OnInterstitialLoadedEvent', adunit_id: 'int', network_name: 'net', {members} }}";
        stage.Headless.Game.Messages.Send("KestruneGoogleAdProviderCallbacks", "MessageFromNative", message);
        stage.Run(0.1);
        Assert.Equal((creative, revenue), (stage.Interstitial.AdInfo.CreativeId, stage.Interstitial.AdInfo.Revenue));
    }

    [Fact]
    public void Signals_follow_the_configuration()
    {
        stage.Start(Interstitials(Unit("max", "int")) + """
            publisher_signals: { liftoff: { server: { ltv_normalised_360: 3 } },
              inmobi: { server: { acquisition_source: 'friend', avg_cpm_last_10_inter: 2.5, avg_cpm_last_10_rv: 'much' },
                client: ['session_depth_inter'] } }
            """);
        stage.Headless.ResultOf(stage.ShowInterstitial().Task);
        Assert.Equal(3.0, SignalCollector.Liftoff.Values.Single().Value);
        // The 2.5 arrives divided by 1000, the text 'much' yields no entry, and the one finished
        // show makes the depth 1.
        Assert.Equal(new Dictionary<string, object> { ["ua_type"] = "friend", ["abp_10_int"] = 0.0025, ["s_dep_int"] = 1 },
            SignalCollector.InMobi.Values);

        stage.Publish("");
        Assert.Empty(SignalCollector.Liftoff.Values.Concat(SignalCollector.InMobi.Values));
    }
}
