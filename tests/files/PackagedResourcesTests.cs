/*
 * Writes resources into a temporary folder, starts a game on it, and checks lookup by name,
 * sharing of loaded assets and the report of a broken file. Limits is the asset type, and its
 * callbacks leave traces that show whether they ran.
 */
using Engine;
using Xunit;

namespace Tests.Files;

public sealed class PackagedResourcesTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("resources-").FullName;

    [Fact]
    public void Resources_go_by_their_exact_name_and_assets_are_shared()
    {
        PackagedResources.Write(Path.Combine(folder, "Configs", "Limits.json"), new Limits());
        using var game = HeadlessGame.Start(setup => setup with { ResourceFolder = folder });
        var resources = game.Game.Resources;

        Assert.Equal(File.ReadAllText(Path.Combine(folder, "Configs", "Limits.json")), resources.Text("Configs/Limits"));
        Assert.Null(resources.Text("configs/Limits"));
        // The folder is part of the name, so the file name alone finds nothing.
        Assert.Null(resources.Bytes("Limits"));

        var limits = resources.Asset<Limits>("Configs/Limits")!;
        Assert.Equal((500, 50), (limits.Most, limits.Least));
        Assert.Same(limits, resources.Asset<Limits>("Configs/Limits"));
        Assert.Null(resources.Asset<Limits>("Configs/Others"));
    }

    [Fact]
    public void A_file_that_makes_no_sense_is_told_of_once()
    {
        File.WriteAllText(Path.Combine(folder, "Limits.json"), "{");
        using var game = HeadlessGame.Start(setup => setup with { ResourceFolder = folder });
        // The second request must give null again without logging a second line.
        for (var i = 0; i < 2; i++) Assert.Null(game.Game.Resources.Asset<Limits>("Limits"));
        Assert.Single(game.Lines, line => line.Text.Contains("Limits.json", StringComparison.Ordinal));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    sealed class Limits : IAssetCallbacks
    {
        public int Most { get; set; }

        [Newtonsoft.Json.JsonIgnore]
        public int Least { get; private set; }

        /// <summary>
        /// Writing turns the 0 of a new Limits into 500. Least is not in the file, so its 50 = 500
        /// / 10 proves that OnAfterDeserialize ran.
        /// </summary>
        public void OnBeforeSerialize() => Most = Most == 0 ? 500 : Most;

        public void OnAfterDeserialize() => Least = Most / 10;
    }
}
