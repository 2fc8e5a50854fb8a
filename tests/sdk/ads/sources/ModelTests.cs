/*
 * Runs downloaded models through the ads, where they set the price floor of a request or decide
 * whether an ad is shown. A bundle is a chain of three files: a config names a manifest, and the
 * manifest names the model and describes its inputs. Bundle publishes such a chain on the stage's
 * server and returns the address of the config, which goes into the ad config. The tests then
 * check the floor, the decision and the analytics. Most models here just echo their one input, so
 * a default in the manifest becomes the answer.
 */
using System.Diagnostics;
using System.Text;
using Backend;
using Engine;
using Kestrune.Ads;
using Xunit;
using static Tests.Sdk.Ads.SourcesStage;

namespace Tests.Sdk.Ads;

public sealed class ModelTests : IDisposable
{
    /// <summary>
    /// The argument with which the library test below starts the test program again as a child.
    /// </summary>
    public const string Command = "run-model";
    public const string Timing = $"ml_ad_check_config: {{ url: '{Host}/ads/models/ad_timing/config.json' }},";

    const string SampleFloors = $"{Host}/ads/models/cpm_floor/config.json";

    /// <summary>Its one number comes out as it went in.</summary>
    static readonly byte[] Echo = EchoOf("float");

    readonly SourcesStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>In a process of its own: fails when the library is loaded without a bundle, or the model does not answer.</summary>
    public static int RunOnce()
    {
        // Makes its own stage, since it is static and runs without an instance of the class.
        using var stage = new SourcesStage();
        stage.Start(Interstitials(Unit("max", "int")));
        var modules = Process.GetCurrentProcess().Modules.Cast<ProcessModule>();
        // Has to be looked at before Timing is published, because a bundle loads the library and
        // it then stays among the modules of the process.
        if (modules.Any(module => module.ModuleName.Contains("onnxruntime", StringComparison.Ordinal))) return 1;
        stage.Publish(Timing);
        stage.Run(2);
        // 0 means that the ad was shown and the model gave a prediction; 2 that one of them is
        // missing. The parent test only sees this number.
        return stage.ShowInterstitial().WasShown && stage.Last("Ad_Check_ML").ContainsKey("prediction") ? 0 : 2;
    }

    /// <summary>
    /// Needs a child process, because other tests of this process may have loaded the library
    /// already, and a look at the modules would then prove nothing.
    /// </summary>
    [Fact]
    public void The_library_is_loaded_only_for_a_bundle_and_leaves_nothing_in_the_home_folder()
    {
        var home = Directory.CreateDirectory(Path.Combine(stage.Headless.Game.Files.DataFolder, "home"));
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "Tests"), [Command]);
        // The names are copied to an array first, as the collection is changed inside the loop.
        // What is left is enough to start the program, and HOME then points to an empty folder
        // whose content is checked at the end.
        foreach (var name in start.Environment.Keys.Where(name => name is not ("PATH" or "DOTNET_ROOT" or "SystemRoot")).ToArray())
        {
            start.Environment.Remove(name);
        }

        start.Environment["HOME"] = home.FullName;
        using var child = Process.Start(start)!;
        child.WaitForExit();
        Assert.Equal(0, child.ExitCode);
        Assert.Empty(home.GetFileSystemInfos());
    }

    [Fact]
    public void The_sample_floors_are_those_worked_out_by_hand()
    {
        stage.Start(Floors(SampleFloors) + RewardedVideos(ModelUnit("rv", SampleFloors)));
        // The first request goes out before the model is there. It falls back to the waterfall's
        // floor of 7 and reports "Faulty" with the reason.
        var first = stage.Sent("Ad_Request_ML_CPM_Floor_Interstitial").Single();
        Assert.Equal(("Faulty", "Model is not downloaded", 7f), (first["cpm_floor"], first["error"], stage.Interstitial.CpmFloor));

        // Half of the 12 that the last ad paid, a quarter of the player's 4, 0.125, and 1 for a local network; 1 less for a video.
        Assert.Equal((8.125f, 7.125f), (FloorOf(stage.Interstitial), FloorOf(stage.Rewarded)));
        var sent = stage.Last("Ad_Request_ML_CPM_Floor_Rewarded");
        // The floor is sent as text, while the prediction keeps the number.
        Assert.Equal(("7.125", 7.125f), (sent["cpm_floor"], ((Dictionary<string, object?>)sent["prediction"]!)["cpm_floor"]));
        // The carrier's network counts 0.5 where the local one counts 1, which lowers 8.125 to
        // 7.625.
        stage.Headless.Game.Device.Network = NetworkReach.Carrier;
        Assert.Equal(7.625f, FloorOf(stage.Interstitial));
    }

    [Fact]
    public void The_sample_timing_overrules_the_rules_both_ways_while_it_is_configured()
    {
        var config = Interstitials(Unit("max", "int"))
            + "placements: { never: { interstitial_probability: 0 }, always: { interstitial_probability: 1 } },";
        // The placements are chosen against the model: the rules would forbid "never" and allow
        // "always", and the model decides the other way each time.
        stage.Start(config + Timing);
        Assert.True(stage.Headless.ResultOf(stage.Ads.ShowInterstitial("never").Task));
        stage.Run(1);
        Assert.False(stage.Ads.ShowInterstitial("always").WasShown);
        var decision = stage.Last("Ad_Call_Decision_Interstitial");
        Assert.Equal(("ml", true, "False"), (decision["decision_source"], decision["ad_check_show_ad"], decision["ad_check_ml_ml_result"]));

        // Without the timing in the config the rules decide again. The count of checks stays at 2,
        // so the model is not even asked.
        stage.Publish(config);
        Assert.True(stage.Ads.ShowInterstitial("always").WasShown);
        Assert.Equal(2, stage.Sent("Ad_Check_ML").Count);
    }

    /// <summary>
    /// For floats the threshold lies between 0.99 and 0.991. Names of features match without regard
    /// to case, and null takes the default. An unknown word differs by type: with a str_mapping,
    /// int64 falls back to the default, while float reports an error. Without a mapping int64
    /// reports one too, even if there is a default.
    /// </summary>
    [Theory]
    [InlineData("float", "{ X: 0.99 }", "", "False")]
    [InlineData("float", "{ X: 0.991, x: 0 }", "", "True")]
    [InlineData("float", "{ x: 'nan' }", "", "False")]
    [InlineData("float", "{ x: null }", "default: 1", "True")]
    [InlineData("float", "{ x: 'wifi' }", "default: 1, str_mapping: { cable: 1 }", "Unsupported value wifi (String) for feature \"x\"")]
    [InlineData("float", "{}", "default: true", "Unsupported default value True (Boolean) for feature \"x\"")]
    [InlineData("float", "{}", "", "No input for feature \"x\"")]
    [InlineData("int32", "{ x: 2 }", "", "False")]
    [InlineData("int64", "{ x: 4294967297 }", "", "True")]
    [InlineData("int64", "{ x: 'wifi' }", "default: 0, str_mapping: { wifi: 1 }", "True")]
    [InlineData("int64", "{ x: 'wifi' }", "default: 1, str_mapping: { cable: 0 }", "True")]
    [InlineData("int64", "{ x: 'wifi' }", "default: 1", "Unsupported value wifi (String) for feature \"x\"")]
    [InlineData("int64", "{ x: 1.0 }", "", "Unsupported value 1 (Double) for feature \"x\"")]
    public void Features_are_converted_and_the_answer_is_read(string type, string userData, string feature, string expected)
    {
        // The model and the manifest get the same type, so that the bundle loads and the
        // conversion alone is tested.
        var url = Bundle("echo", EchoOf(type),
            $"in: {{ type: '{type}', features: [{{ name: 'x', {feature} }}] }}", userData);
        stage.Start(Interstitials(Unit("max", "int")) + $"ml_ad_check_config: {{ url: '{url}' }}");
        // A check that ends in an error does not hold the ad back: it is shown for each expected
        // text except "False".
        Assert.Equal(expected != "False", stage.ShowInterstitial().WasShown);
        // An error takes precedence; without one the result of the model is compared.
        Assert.Equal(expected, stage.Last("Ad_Check_ML").GetValueOrDefault("error") ?? stage.Last("Ad_Check_ML")["ml_result"]);
    }

    [Theory]
    [InlineData("no config", "Failed to download config")]
    [InlineData("local config", "Failed to download config")]
    [InlineData("cut config", "Incorrect config")]
    [InlineData("no manifest", "Failed to download manifest")]
    [InlineData("cut manifest", "Incorrect manifest")]
    [InlineData("no model", "Failed to download model file")]
    [InlineData("cut model", "Failed to load model")]
    [InlineData("page for a model", "Failed to load model")]
    [InlineData("other size", "Failed to load model")]
    [InlineData("other type", "Failed to load model")]
    [InlineData("other input", "Failed to load model")]
    public void A_broken_bundle_leaves_the_former_one_in_use_also_after_a_restart(string fault, string error)
    {
        // The three numbers tell where a floor comes from: 3 is the former bundle, 5 would be the
        // broken one, and 7 is the waterfall.
        stage.Start(Floors(Constant("good", 3)));
        // The last arm serves the faults that the server causes below, so that bundle is sound in
        // itself. "local config" names the good config as a file on the device, which is refused
        // as an address. "other size" describes two features for a model that takes one number.
        var url = fault switch
        {
            "local config" => KestRune.FileDownloader.Instance.LocalFilenameForUrl($"{Host}/good/config"),
            "cut model" => Bundle("bad", Echo[..^20], Fixed(5)),
            "page for a model" => Bundle("bad", "<html></html>"u8.ToArray(), Fixed(5)),
            "other size" => Bundle("bad", Echo, "in: { type: 'float', features: [{ name: 'x' }, { name: 'y' }] }"),
            "other type" => Bundle("bad", Echo, Fixed(5).Replace("float", "int")),
            "other input" => Bundle("bad", Echo, Fixed(5).Replace("in:", "other:")),
            _ => Constant("bad", 5),
        };
        // Turns "no model" into the path /bad/model. Twenty refusals are more than the ten
        // attempts that are counted below, so the file is never delivered.
        if (fault.Split(' ') is ["no", var missing]) stage.Server.Disturb($"/bad/{missing}", [.. Enumerable.Repeat(Trouble.Status(404), 20)]);
        if (fault is "cut config" or "cut manifest")
        {
            // Cutting off "cut " leaves the name of the file, which is then published again with
            // JSON that breaks off.
            stage.Server.AdFiles.Publish($"/bad/{fault[4..]}", "{ \"manifest_url\": \"ht"u8.ToArray());
        }

        Configure(url);
        // A missing model is asked for ten times with pauses in between, so the clock has to run
        // much longer than in the other cases.
        stage.Run(fault == "no model" ? 110 : 1);
        Assert.Equal([error], (string[])stage.Last("ML_Bundle_Processed")["validation_errors"]!);
        Assert.Equal(3, FloorOf(stage.Interstitial));
        if (fault == "no model") Assert.Equal(10, stage.Requests.Count(request => request.Path == "/bad/model"));

        // The config still names the broken bundle, so a floor of 3 can only come from the good
        // one kept on the device.
        stage.Restart(Floors(url));
        Assert.Equal(3, FloorOf(stage.Interstitial));
        Assert.DoesNotContain(stage.Sent("ML_Bundle_Processed"), processed => processed["outcome"] is true);
    }

    [Theory]
    [InlineData("config")]
    [InlineData("manifest")]
    [InlineData("model")]
    public void A_page_that_came_in_the_place_of_a_file_does_not_spoil_the_bundle_for_good(string file)
    {
        var url = Constant("good", 3);
        // Answers once with a web page and status 200, so the download seems to succeed.
        // Configuring the same address again has to fetch the real file instead of using the page
        // that was stored.
        stage.Server.Disturb($"/good/{file}", Trouble.Answer(new(200, "<html></html>"u8.ToArray())));
        stage.Start(Floors(url));
        Configure(url);
        stage.Run(1);
        Assert.Equal(3, FloorOf(stage.Interstitial));
    }

    [Fact]
    public void The_latest_address_wins_and_one_that_was_called_off_can_come_again()
    {
        var (first, slow) = (Constant("first", 3), Constant("slow", 5));
        stage.Start(Floors(first));
        // The manifest takes 3 seconds, so after one second the slow bundle is still under way
        // when the first address comes back.
        stage.Server.Disturb("/slow/manifest", Trouble.Delay(TimeSpan.FromSeconds(3)));
        Configure(slow);
        stage.Run(1);
        Configure(first);
        // Runs past the end of the delay, to see that the late manifest does not replace the
        // bundle in use.
        stage.Run(4);
        Assert.Equal(["Download cancelled"], (string[])stage.Last("ML_Bundle_Processed")["validation_errors"]!);
        Assert.Equal(3, FloorOf(stage.Interstitial));

        // Configured twice in a row, but processed once: the outcomes are true for the first,
        // false for the one called off, and true for this.
        Configure(slow);
        Configure(slow);
        stage.Run(1);
        Assert.Equal(5, FloorOf(stage.Interstitial));
        Assert.Equal([true, false, true], stage.Sent("ML_Bundle_Processed").Select(processed => processed["outcome"]));
    }

    [Fact]
    public void A_floor_that_is_no_float_is_left_to_the_waterfall()
    {
        // The manifest's "int" fits a model of type int64, so the bundle loads. The fault shows
        // only when its answer is read as a floor, and the waterfall's 7 is used.
        stage.Start(Floors(Bundle("whole", EchoOf("int64"), Fixed(5).Replace("float", "int"))));
        Assert.Equal(7, FloorOf(stage.Interstitial));
        Assert.Equal("Output tensor has non-float type", stage.Last("Ad_Request_ML_CPM_Floor_Interstitial")["error"]);
    }

    [Fact]
    public void Collecting_data_reports_the_features_and_leaves_the_floor_to_the_waterfall()
    {
        Platform.AdMarket.Max.Value = Platform.AdConduct.Silent;
        stage.Start(Interstitials(ModelUnit("int", SampleFloors, "only_data_collection: true"), Unit("google", "cached")));
        // Of 4, 0 and 2 the average is 2, and the deviation is the root of (4 + 4 + 0) / 2, also
        // 2. The average of the successes leaves out the 0 and gives 3.
        foreach (var cpm in new[] { 4, 0, 2 }) stage.Ads.Stats.AddRequestStat(1, cpm, "net", cpm == 0 ? "other" : "int", 0, "exact");
        // A single video has an average of 9 but no deviation, hence null. Being estimated, it is
        // the one success without exact revenue. It is also the newest entry and comes first in
        // prev_is_current_ad_unit: 0 for "rv", then 1, 0, 1 for the three above in reverse.
        stage.Ads.Stats.AddRequestStat(1, 9, "net", "rv", 1, "estimated");
        stage.Ads.Stats.Session.InterstitialRevenues.AddRange(2.5, 1.5);
        stage.Ads.RegisterCustomCounter("platform", () => 42);
        // A Sunday, expected as 6, so the days count from Monday as 0. A quarter to three in the
        // afternoon becomes 14.75.
        stage.Headless.Game.Clock.SetNow(new(2026, 3, 8, 14, 45, 0, TimeSpan.FromHours(5.5)));

        // Asking for the floor is what sends the event read below. With collecting switched on,
        // the answer stays at the waterfall's 7.
        Assert.Equal(7, FloorOf(stage.Interstitial));
        var features = (Dictionary<string, object?>)stage.Last("Ad_Request_ML_CPM_Floor_Interstitial")["client_features"]!;
        Assert.All(
            new Dictionary<string, object?>
            {
                ["active_ad_slots"] = 2,
                ["max_cpm_in_cache"] = 12.0,
                ["avg_prev_cpm_interstitial"] = 2f,
                ["std_prev_cpm_interstitial"] = 2f,
                ["avg_prev_cpm_success_recent5_interstitial"] = 3f,
                ["prev_request_success_count_interstitial"] = 2,
                ["avg_prev_cpm_rewarded"] = 9f,
                ["std_prev_cpm_rewarded"] = null,
                ["prev_is_not_exact_revenue_success_count"] = 1,
                ["prev_is_current_ad_unit"] = new[] { 0, 1, 0, 1 },
                ["max_interstitial_cpm_session"] = 2.5,
                ["last_interstitial_cpm"] = 1.5,
                ["time_since_last_interstitial_s"] = null,
                ["local_hour_of_day"] = 14.75f,
                ["local_day_of_week"] = 6,
                ["timezone_offset"] = 5.5,
                ["platform"] = 42,
            },
            expected => Assert.Equal(expected.Value, features[expected.Key]));
    }

    /// <summary>
    /// A single Identity step copies the 1 by 1 input "in" to the output "out", both of the given
    /// type.
    /// </summary>
    static byte[] EchoOf(string type) =>
        new ModelFile().Input("in", type, 1, 1).Output("out", type, 1, 1).Step("Identity", "out", "in").ToBytes();

    /// <summary>
    /// The feature is not in the user data, so the default is used and the echo model answers with
    /// this value.
    /// </summary>
    static string Fixed(int value) => $"in: {{ type: 'float', features: [{{ name: 'x', default: {value} }}] }}";

    /// <summary>
    /// Puts the model's settings before "waterfall:" in the text that Unit returns. If that text
    /// lost the word, nothing would be replaced and the unit would silently have no model.
    /// </summary>
    static string ModelUnit(string id, string url, string more = "") =>
        Unit("max", id, floor: 7).Replace("waterfall:", $"ml: {{ url: '{url}', {more} }}, waterfall:");

    /// <summary>
    /// A local path can hold backslashes, which would be read as escapes inside the quoted text of
    /// the config.
    /// </summary>
    static string Floors(string url) => Interstitials(ModelUnit("int", url.Replace('\\', '/')));

    /// <summary>
    /// Needs a unit that was configured with a model, and works out the floor anew with each call
    /// instead of reading a stored one.
    /// </summary>
    float FloorOf(IAdUnit unit) => stage.Headless.ResultOf(unit.CpmFloorProvider!.GetCpmFloor());

    /// <summary>
    /// Publishing alone is not enough here: the slot's layout is reloaded afterwards, so that the
    /// new address is taken up at once and not with a later load.
    /// </summary>
    void Configure(string url)
    {
        stage.Publish(Floors(url));
        stage.Ads.InterstitialAdSlotLoaders[0].AdSlotLayout.Reload();
    }

    string Constant(string name, int answer) => Bundle(name, Echo, Fixed(answer));

    /// <summary>
    /// Publishing under a name that was used before replaces its files. The inputs are the inner
    /// part of an object, and without user data the config holds null, so features then depend on
    /// their defaults.
    /// </summary>
    string Bundle(string name, byte[] model, string inputs, string userData = "null")
    {
        stage.Server.AdFiles.Publish(
            $"/{name}/config", Encoding.UTF8.GetBytes($"{{ manifest_url: '{Host}/{name}/manifest', user_data: {userData} }}"));
        stage.Server.AdFiles.Publish(
            $"/{name}/manifest", Encoding.UTF8.GetBytes($"{{ model_url: '{Host}/{name}/model', inputs: {{ {inputs} }} }}"));
        stage.Server.AdFiles.Publish($"/{name}/model", model);
        return $"{Host}/{name}/config";
    }
}
