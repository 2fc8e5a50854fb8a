/*
 * Tests how bundles and pictures of live offers are fetched, checked, stored and cleared away.
 * Each test has a HostedGame of its own, prepares its server or its data folder, and then asks for
 * a creative by name. The outcome is read from what the player sees, from the complaints, from the
 * requests made and from the files left on the disk.
 */
using System.Text;
using Backend;
using Engine;
using Xunit;

namespace Tests.Sdk.Live;

public sealed class BundleTests : IDisposable
{
    readonly HostedGame game = new();

    string DataFolder => game.Headless.Game.Device.DataFolder;

    /// <summary>
    /// Puts both parts in as plain text without checking them, so a row can carry content that
    /// breaks a rule or is no valid JSON.
    /// </summary>
    public static byte[] Bundle(string template, string pictures = "{}") =>
        Encoding.UTF8.GetBytes($$"""{"format":1,"pictures":{{pictures}},"template":{{template}} }""");

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A template is either JSON or a word for content too long to write in a row, which the switch
    /// below builds. The words changed and path fall through to the default, as their trouble lies
    /// in the answers of the server.
    /// </summary>
    [Theory]
    [InlineData("""{"kind":"script"}""", "no kind of object")]
    [InlineData("""{"components":[{"type":"Engine.Camera"}]}""", "no component")]
    [InlineData("""{"$type":"System.IO.FileInfo, System.IO.FileSystem"}""", "$type")]
    [InlineData("""{"kind":"close_button","on_click":"Destroy\nmore"}""", "no operation")]
    [InlineData("""{"kind":"close_button","on_click":"buy"}""", "can carry out")]
    [InlineData("""{"kind":"text","components":[{"type":"timer","on_end":"expire"}]}""", "can only close")]
    [InlineData("""{"components":[{"type":"price"}]}""", "needs words")]
    [InlineData("""{"kind":"picture","picture":"../../settings.json"}""", "no picture")]
    [InlineData("""{"name":"..\\up"}""", "no plain name")]
    [InlineData("""{"width":NaN}""", "a measure")]
    [InlineData("""{"children":[null]}""", "empty entry")]
    [InlineData("deep", "deeper than")]
    [InlineData("bottomless", "MaxDepth")]
    [InlineData("crowded", "more than 200")]
    [InlineData("repeated", "more than 200")]
    [InlineData("repeated by many", "more than 200")]
    [InlineData("large", "larger than")]
    [InlineData("endless", "larger than")]
    [InlineData("huge picture", "too large a one")]
    [InlineData("changed", "its hash")]
    [InlineData("path", "no plain file name")]
    public void A_bundle_that_breaks_a_rule_is_refused_in_one_line_and_the_next_creative_is_shown(string template, string reason)
    {
        // Nested(16) runs into the limit on levels, Nested(20_000) already into the depth limit of
        // the JSON reader. Crowded has 200 children and the root, so 201 objects. Large is one
        // byte over 4 MiB. The huge picture is 2049 pixels wide but only one high, so its width
        // alone must be enough to refuse it.
        game.Server.LiveOps.Bundles.Publish("offer", template switch
        {
            "deep" => Nested(16),
            "bottomless" => Nested(20_000),
            "crowded" => Bundle($$"""{"children":[{{Many(200, "{}")}}]}"""),
            "repeated" => Repeated(groups: 1, shown: 5),
            "repeated by many" => Repeated(groups: 4, shown: 1),
            "large" => new byte[(4 << 20) + 1],
            "endless" => new byte[9 << 20],
            "huge picture" => Bundle("{}", $$"""{"wide":"{{Convert.ToBase64String(new Texture("", 2049, 1, static _ => { }).ToPng())}}"}"""),
            _ => Bundle(template),
        });
        // The hash was published for other content, so this answer is valid in itself but does not
        // match it.
        if (template == "changed") game.Server.Disturb("offer.json", Trouble.Answer(new(200, Bundle("{}"))));
        var elsewhere = ServerAnswer.Json(new { bundles = new[] { new { name = "../offer", hash = new string('0', 32) } } });
        if (template == "path") game.Server.Disturb("offer.manifest", Trouble.Answer(elsewhere));

        // Not waited for, because this request is the one that gets refused. The next must be
        // shown regardless.
        game.Host.Ask("offer").Forget();
        game.Ask("sequence");

        var line = Assert.Single(game.Complaints);
        Assert.Contains(reason, line);
        // One row has an escaped line break in its operation, which must not split the complaint.
        Assert.DoesNotContain('\n', line);
        Assert.Equal("Sequence", Assert.Single(game.Client.Creatives).Model.InternalName);
        Assert.True(game.Sees("Sequence"));

        // Only 42 objects are written: the root, the container and its 40 children. The limit of
        // 200 is passed just by repeating them, either five times for one group or once for each
        // of four.
        static byte[] Repeated(int groups, int shown) => Bundle($$"""
            {"components":[{{Many(groups, $$"""{"type":"offer_container_group","shown":{{shown}} }""")}}],
             "children":[{"components":[{"type":"offer_container"}],"children":[{{Many(40, "{}")}}]}]}
            """);

        static string Many(int times, string json) => string.Join(',', Enumerable.Repeat(json, times));

        static byte[] Nested(int levels) =>
            Bundle(string.Concat(Enumerable.Repeat("""{"children":[""", levels)) + "{}" + string.Concat(Enumerable.Repeat("]}", levels)));
    }

    /// <summary>
    /// The name is taken from the end of the address, decoded and without its query. Names that
    /// hold a separator or a colon, that are a device name on Windows, or that are empty are not
    /// used for a file.
    /// </summary>
    [Theory]
    [InlineData("my%20chips.png?size=2", "my chips.png")]
    [InlineData("..%2F..%2Fescaped.png", null)]
    [InlineData("..%5Cescaped.png", null)]
    [InlineData("c%3Astream.png", null)]
    [InlineData("nul.png", null)]
    [InlineData("folder/", null)]
    public void A_picture_is_shown_whatever_its_address_but_kept_only_under_a_plain_name(string end, string? kept)
    {
        var address = new Uri("https://pictures.example/" + end);
        game.Server.Disturb(address.AbsolutePath, Trouble.Answer(new(200, new Texture("", 3, 5, static _ => { }).ToPng())));
        game.Sample("offer.layout[?(@.internal_name == 'more_picture')].value.url").Replace(address.OriginalString);
        game.Ask("offer");

        // The picture served is 3 by 5, so a height of 5 proves that it is the one shown.
        Assert.Equal(5, game.Host.Object.Find("MorePicture")!.Get<Picture>()!.Texture!.Height);
        var files = Directory.GetFiles(DataFolder, "*.png", SearchOption.AllDirectories).Select(Path.GetFileName).Order();
        // heap.png is there in every row, and OfType drops the null of a picture that is not kept.
        Assert.Equal(new[] { "heap.png", kept }.OfType<string>(), files);
    }

    [Fact]
    public void What_was_fetched_once_comes_from_the_disk_and_only_a_damaged_bundle_is_fetched_again()
    {
        game.Ask("offer");
        game.KillAndRestart();
        foreach (var folder in new[] { "Bundles", "Pictures" })
        {
            File.WriteAllText(Directory.GetFiles($"{DataFolder}/LiveOps/{folder}")[0], "damaged");
        }

        game.Ask("offer");

        Assert.True(game.Sees("Offer"));
        // Both files were spoilt, yet the only GET is for the bundle: the picture is not fetched
        // again, and the offer is seen all the same.
        Assert.Equal(["/liveops/bundles/offer.json"], game.Requests.Where(request => request.Verb == "GET").Select(request => request.Path));
    }

    [Fact]
    public void The_oldest_bundles_make_room_for_a_new_one()
    {
        var folder = Directory.CreateDirectory($"{DataFolder}/LiveOps/Bundles").FullName;
        foreach (var (name, year) in new[] { ("old", 2001), ("recent", 2002) })
        {
            // SetLength gives each file 32 MiB without writing any content. The file is closed
            // before its time is set, so that closing it cannot change the time again.
            using (var file = File.Create($"{folder}/{name}")) file.SetLength(32 << 20);
            File.SetLastWriteTimeUtc($"{folder}/{name}", new(year, 1, 1));
        }

        game.Ask("offer");

        // Only the file with the older write time had to go, and the new bundle stands beside the
        // other.
        Assert.Equal(["offer", "recent"], Directory.GetFiles(folder).Select(Path.GetFileNameWithoutExtension).Order());
    }
}
