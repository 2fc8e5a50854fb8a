/*
 * Checks the facts that are read from the device: language code, installing store, install
 * referrer, packaged metadata and readable file sizes. Apart from the size test, each one starts a
 * headless game and sets simulated platform values before it asks. ResultOf runs the game until a
 * task has its answer.
 */
using System.Globalization;
using Engine;
using KestRune;
using Platform;
using Xunit;

namespace Tests.Sdk;

public sealed class DeviceFactsTests
{
    /// <summary>
    /// A script wins over a region: zh-Hant-HK gives zh-Hant, while pt-BR keeps its region. The
    /// script may also come from the device language, as when zh-CN with zh-Hans gives zh-Hans.
    /// With neither source naming a script, the region stays.
    /// </summary>
    [Theory]
    [InlineData("pt-BR", "pt", "pt-BR")]
    [InlineData("zh-Hant-HK", "zh", "zh-Hant")]
    [InlineData("sr-Latn-RS", "sr", "sr-Latn")]
    [InlineData("zh-CN", "zh-Hans", "zh-Hans")]
    [InlineData("zh-CN", "zh", "zh-CN")]      // the system does not say how it is written
    public void Servers_learn_the_language_and_its_region_or_script(string locale, string language, string code)
    {
        using var game = HeadlessGame.Start();
        SystemLocale.Name.Value = locale;
        game.Game.Device.Language = language;
        Assert.Equal(code, LanguageCode.Get());
    }

    [Fact]
    public void Without_a_locale_the_language_is_English()
    {
        using var game = HeadlessGame.Start();
        SystemLocale.Name.Fail();
        Assert.Equal("en-US", LanguageCode.Get());
        // The failed lookup does not reach the caller, but it leaves one line in the journal.
        Assert.Single(game.Lines);
    }

    /// <summary>
    /// The package name is looked for as exact text. One space after the colon is enough to make
    /// the second case false, although the JSON means the same.
    /// </summary>
    [Theory]
    [InlineData(34, "{\"installingPackageName\":\"com.android.vending\"}", true)]
    [InlineData(34, "{\"installingPackageName\": \"com.android.vending\"}", false)]
    [InlineData(29, "{\"installingPackageName\":\"com.android.vending\"}", false)]      // too old to tell
    public void The_store_is_known_by_its_package_name(int apiLevel, string source, bool fromStore)
    {
        using var game = HeadlessGame.Start();
        SystemVersion.ApiLevel.Value = apiLevel;
        InstallSource.Text.Value = source;
        Assert.Equal(fromStore, NativeAndroidData.IsInstalledFromGooglePlayStore());
    }

    [Fact]
    public void The_referrer_comes_back_to_the_main_thread()
    {
        using var game = HeadlessGame.Start();
        InstallData.Referrer.Value = "{\"campaign\":\"spring\"}";
        var thread = Environment.CurrentManagedThreadId;

        // What follows the await shows on which thread the answer was delivered, so the thread is
        // read only after it.
        async Task<int> ThreadAfterTheAnswer()
        {
            Assert.True((await NativeAndroidData.RequestInstallReferrerData()).HasReferrer);
            return Environment.CurrentManagedThreadId;
        }

        Assert.Equal(thread, game.ResultOf(ThreadAfterTheAnswer()));
    }

    /// <summary>
    /// A value of another kind is known to HasKey but reads as that getter's default: the text "7"
    /// gives 0 as a number, and the number 7 gives false as a truth.
    /// </summary>
    [Theory]
    [InlineData("yes", true, true, 0, null)]
    [InlineData("seven", true, false, 7, null)]
    [InlineData("word", true, false, 0, "7")]
    [InlineData("absent", false, false, 0, null)]
    public void A_packaged_value_is_read_only_as_its_own_kind(string key, bool known, bool truth, int number, string? text)
    {
        // Declared before the game and so disposed after it, which keeps the folder in place while
        // the game can still read from it.
        using var home = new Files.GameHome();
        PackagedResources.Write(Path.Combine(home.Data, "AppMetadata.json"), new { yes = true, seven = 7, word = "7" });
        using var game = HeadlessGame.Start(setup => setup with { ResourceFolder = home.Data });
        Assert.Equal(
            (known, truth, number, text),
            (AndroidManifest.HasKey(key), AndroidManifest.GetBool(key), AndroidManifest.GetInt(key), AndroidManifest.GetString(key)));
    }

    /// <summary>
    /// Units change at 1024, so 1023 stays in bytes and 1536 / 1024 gives 1.50 Kb. Five times 1024
    /// to the fourth power stays in Gb as 5120.
    /// </summary>
    [Theory]
    [InlineData(0, "0.00 b")]
    [InlineData(1023, "1023.00 b")]
    [InlineData(1536, "1.50 Kb")]
    [InlineData(1024 * 1024, "1.00 Mb")]
    [InlineData(5L * 1024 * 1024 * 1024 * 1024, "5120.00 Gb")]      // there is no larger unit
    public void Sizes_are_readable(long size, string text)
    {
        // Fixes the decimal point, which would be a comma on a machine set to some other
        // languages.
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        Assert.Equal(text, FileSystem.Pretty(size));
    }
}
