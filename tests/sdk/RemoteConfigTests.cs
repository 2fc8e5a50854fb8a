/*
 * Checks the layered configuration: local overrides come before server values, and those before
 * packaged defaults. Fetched values are applied at once unless AutoApplyFetchedValues is off, and
 * applied values are stored, so a new RemoteConfig in the same game stands for the next run. The
 * tests go through the order of layers, conversion of values, events and storage, rejection of
 * unfit values, and reading whole records.
 */
using System.Globalization;
using Engine;
using KestRune;
using KestRune.Analytics;
using KestRune.RemoteConfig;
using Newtonsoft.Json;
using Tests.App;
using Xunit;

namespace Tests.Sdk;

public sealed class RemoteConfigTests
{
    /// <summary>
    /// A slash leads into nested objects. A null from the server at the top gives way to the
    /// packaged value, as for "gone", but a nested null is itself the answer, as for "debug/none".
    /// A path that goes through a plain text, or starts with a slash, finds nothing and gives the
    /// caller's default.
    /// </summary>
    [Theory]
    [InlineData("all", "local")]
    [InlineData("two", "server")]
    [InlineData("one", "packaged")]
    [InlineData("gone", "packaged")]
    [InlineData("debug/log_level", "info")]
    [InlineData("debug/none", null)]
    [InlineData("all/deeper", "default")]
    [InlineData("/one", "default")]
    public void The_first_layer_that_knows_a_key_answers(string key, string? value)
    {
        using var game = HeadlessGame.Start();
        var config = SDKCore.RemoteConfig;
        config.DefaultValuesProvider = new StringDefaultValuesProvider(
            """{"all":"packaged","two":"packaged","one":"packaged","gone":"packaged","debug":{"log_level":"info","none":"packaged"}}""");
        config.NewValuesFetched(JSON.Deserialize<Dictionary<string, object?>>(
            """{"all":"server","two":"server","gone":null,"debug":{"none":null}}"""));
        config.SetLocalOverrides("""{"all":"local"}""");
        Assert.Equal(value, config.GetStringWithExplicitDefaultValue(key, "default"));
    }

    [Fact]
    public void Defaults_can_be_given_in_code()
    {
        using var game = HeadlessGame.Start();
        SDKCore.RemoteConfig.DefaultValuesProvider = new DictionaryDefaultValuesProvider(new() { ["decks"] = 6 });
        // Reads a plain dictionary entry through the same getter as values that came from JSON.
        Assert.Equal(6, SDKCore.RemoteConfig.GetInt("decks"));
    }

    /// <summary>
    /// Halves go to the even neighbour: 2.5 gives 2 and 3.5 gives 4. The text "12" is read as a
    /// number but "1.5" is not a whole one, and 5000000000 does not fit an int, so both fall back
    /// to -1. A number other than zero is true. A number at the top has no text, while a nested one
    /// has. A date stays the text it was.
    /// </summary>
    [Theory]
    [InlineData("2.5", 2, 2.5f, true, null, "2.5")]
    [InlineData("3.5", 4, 3.5f, true, null, "3.5")]
    [InlineData("\"1.5\"", -1, 1.5f, false, "1.5", "1.5")]
    [InlineData("\"12\"", 12, 12f, false, "12", "12")]
    [InlineData("\"TRUE\"", -1, -1f, true, "TRUE", "TRUE")]
    [InlineData("true", 1, 1f, true, null, "True")]
    [InlineData("5000000000", -1, 5e9f, true, null, "5000000000")]
    [InlineData("\"2026-03-02T20:00:00Z\"", -1, -1f, false, "2026-03-02T20:00:00Z", "2026-03-02T20:00:00Z")]
    [InlineData("[1]", -1, -1f, false, null, null)]
    public void Values_are_converted_alike_in_every_country(string json, int whole, float fraction, bool truth, string? text, string? nestedText)
    {
        using var game = HeadlessGame.Start();
        var before = CultureInfo.CurrentCulture;
        // German writes a comma in fractions, so a conversion that followed the current culture
        // would misread "1.5".
        CultureInfo.CurrentCulture = new CultureInfo("de-DE");
        var config = SDKCore.RemoteConfig;
        config.SetLocalOverrides($$"""{"top": {{json}}, "in": {"side": {{json}} } }""");
        foreach (var key in new[] { "top", "in/side" })
        {
            Assert.Equal(whole, config.GetIntWithExplicitDefaultValue(key, -1));
            Assert.Equal(fraction, config.GetFloatWithExplicitDefaultValue(key, -1));
            Assert.Equal(truth, config.GetBool(key));
        }

        Assert.Equal((text, nestedText), (config.GetString("top"), config.GetString("in/side")));
        CultureInfo.CurrentCulture = before;
    }

    [Fact]
    public void What_the_server_sent_holds_in_the_next_run_too()
    {
        using var game = HeadlessGame.Start();
        var tracker = new EventLog();
        var config = SDKCore.RemoteConfig;
        var told = "";
        // Registered first on purpose: the listener after it must still be called.
        config.Updated += () => throw new InvalidOperationException("A listener that fails");
        config.Updated += () => told += $"updated {config.GetInt("stake")}, ";
        config.Fetched += () => told += "fetched, ";
        Assert.False(config.FetchingTask.IsCompleted);
        // A fetch without values still ends the waiting and raises Fetched, but not Updated.
        config.NewValuesFetched(null);
        Assert.True(config.FetchingTask.IsCompleted);
        config.NewValuesFetched(new() { ["stake"] = 5L });
        config.AutoApplyFetchedValues = false;
        config.NewValuesFetched(new() { ["stake"] = 6L });
        // The null fetch gives the first "fetched". The stake of 5 is applied before its own
        // "fetched" is raised. The stake of 6 is only fetched, since applying has been turned off.
        Assert.Equal("fetched, updated 5, fetched, fetched, ", told);

        // The stored values are still the applied ones; the 6 is stored only by
        // ApplyFetchedValues.
        Assert.Equal(5, new RemoteConfig().GetInt("stake"));
        config.ApplyFetchedValues();
        Assert.Equal(6, new RemoteConfig().GetInt("stake"));
        // One save for the stake of 5 and one for the later applying. The null fetch saved
        // nothing.
        Assert.Equal(["RemoteConfigSaved", "RemoteConfigSaved"], tracker.Events.Select(e => e.Name));
    }

    /// <summary>
    /// A stake must be a whole number from 1 up that fits a long, so -1, a word and 1e30 are
    /// refused and 5 stays. One bad element spoils the whole list. In the last case null lifts the
    /// server's stake, giving the packaged 1, and an empty list is a proper value.
    /// </summary>
    [Theory]
    [InlineData("-1", "[3, 'odd', 4]", 5, "7")]
    [InlineData("'odd'", "['odd']", 5, "7")]
    [InlineData("1e30", "{}", 5, "7")]
    [InlineData("null", "[]", 1, "")]          // a server may have no wish, or want none
    public void What_makes_no_sense_leaves_the_last_good_value_in_force(string stake, string rounds, long stakeInForce, string roundsInForce)
    {
        using var game = HeadlessGame.Start();
        var config = Started();
        config.NewValuesFetched(new() { ["stake"] = 5L, ["rounds"] = new[] { 7 } });
        config.NewValuesFetched(Spoilt());
        Assert.Equal((stakeInForce, roundsInForce), InForce(config));
        // A new instance reads from storage, so this shows that the refused values were not stored
        // either.
        Assert.Equal((stakeInForce, roundsInForce), InForce(Started()));

        // An earlier version has stored it as it came.
        new RemoteConfig().NewValuesFetched(Spoilt());
        // Expect also judges stored values. The last good ones have been overwritten by now, so
        // the packaged 1 and 2 take over, while the empty list is still accepted.
        Assert.Equal((1, roundsInForce is "7" ? "2" : roundsInForce), InForce(Started()));

        Dictionary<string, object?> Spoilt() => JSON.Deserialize<Dictionary<string, object?>>($$"""{ "stake": {{stake}}, "rounds": {{rounds}} }""")!;

        static (long Stake, string Rounds) InForce(RemoteConfig config) =>
            (config.GetLong("stake"), string.Join(' ', config.Get<int[]>("rounds")!));

        static RemoteConfig Started()
        {
            var config = new RemoteConfig { DefaultValuesProvider = new StringDefaultValuesProvider("""{ "stake": 1, "rounds": [2] }""") };
            // Expectations belong to the instance, so each new RemoteConfig has to be told them
            // before its values are checked.
            config.Expect("stake", least: 1L, long.MaxValue);
            config.Expect<int[]>("rounds");
            return config;
        }
    }

    [Fact]
    public void A_record_that_does_not_fit_is_reported_and_empty()
    {
        using var game = HeadlessGame.Start();
        SDKCore.RemoteConfig.SetLocalOverrides("""{"good":{"min":2},"bad":{"min":"few"}}""");
        Assert.Equal(2, SDKCore.RemoteConfig.Get<Limits>("good")!.Least);
        Assert.Null(SDKCore.RemoteConfig.Get<Limits>("missing"));
        // Checked before the bad record is read: a missing key is not an error and writes nothing.
        Assert.Empty(game.Lines);
        Assert.Null(SDKCore.RemoteConfig.Get<Limits>("bad"));
        Assert.Equal("[RORIDU][RemoteConfig] Failed to deserialize json object for key \"bad\"", game.Lines[0].Text);
    }

    sealed class Limits
    {
        [JsonProperty("min")]
        public int Least { get; set; }
    }
}
