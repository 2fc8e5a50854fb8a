using System.Diagnostics;
using Engine;
using Kestrune.Ads;
using Kestrune.Ads.KestruneAds;
using Kestrune.Logging;
using Tests.Sdk.Ads;

namespace Tests.Bench;

/// <summary>Measures the time that a model's answer takes, and the frame rate of a house ad's film.</summary>
public sealed class AdSourcesBenchmark : IBenchmark
{
    public IEnumerable<Figure> Measure() =>
        [new("model_run", MillisecondsOfAModelRun(), "ms"), new("frame_rate_video", FrameRateOfAVideo(), "frames/s")];

    /// <summary>The time from gathering the features to the answer.</summary>
    static double MillisecondsOfAModelRun()
    {
        const int Runs = 10_000;
        using var stage = new SourcesStage();
        LoggerFactory.Default.Settings.LogLevel = Kestrune.Logging.LogLevel.Warning;
        var loader = new MLAdCheckConfigLoader(stage.Ads, "cpm_floor", "Bundle");
        loader.UpdateUrl($"{SourcesStage.Host}/ads/models/cpm_floor/config.json");
        stage.Start(SourcesStage.Interstitials(SourcesStage.Unit("max", "int")));
        for (var i = 0; i < 50; i++) stage.Ads.Stats.AddRequestStat(1, i, "net", "int", i % 2, "exact");
        var (model, floors) = (loader.ModelInference!, new MLCpmFloorProvider(stage.Ads, stage.Interstitial, new(stage.Interstitial)));

        var watch = new Stopwatch();
        for (var run = -Runs; run < Runs; run++)
        {
            if (run == 0) watch.Start();
            floors.SetClientFeatures(model.InputData = [], stage.Interstitial);
            loader.SetFeatures(model.InputData);
            model.FillInputs();
            model.Worker.Run();
        }

        return watch.Elapsed.TotalMilliseconds / Runs;
    }

    /// <summary>A film as large as the window, above the table. On the stepped clock each frame waits for its picture to be decoded.</summary>
    static double FrameRateOfAVideo()
    {
        using var game = new GameInWindow();
        var film = Path.Combine(game.Game.Files.DataFolder, "film.avi");
        File.WriteAllBytes(film, new SampleArt(game.Game.Setup.ResourceFolder).Film(1280, 720));
        game.Play("tap Chip_25", "wait 1");
        new VideoPlayer(AdManager.Instance!).Play(film, null, closeDelay: 1, () => { }, _ => { }, error => Console.Error.WriteLine(error));
        return game.FramesPerSecond("wait 3");
    }
}
