using System.Numerics;
using Blackjack.Look;
using Engine;

namespace Tests.Gallery;

/// <summary>Every control in every state. The first of each kind is alive.</summary>
static class Gallery
{
    /// <summary>In a window; or, with a folder, as pictures of a wide and a tall one.</summary>
    public static int Show(string? folder)
    {
        if (folder != null)
        {
            SavePictures(folder);
            return 0;
        }

        using var window = new WindowHost("Controls", new(1600, 1000));
        using var game = HeadlessGame.Start(setup => setup with { Stepped = false, Graphics = window.Graphics });
        Open(game.Game);
        window.Run(game.Game);
        return 0;
    }

    static void SavePictures(string folder)
    {
        Directory.CreateDirectory(folder);
        using var picture = new FlatPicture();
        using var game = HeadlessGame.Start(setup => setup with { Graphics = picture, WindowSize = new(2000, 1700) });
        Open(game.Game);
        foreach (var (name, width, height) in new[] { ("controls-wide", 2000, 1990), ("controls-tall", 1050, 3700) })
        {
            game.Resize(width, height);
            game.Run(seconds: 0.5);
            picture.Save(Path.Combine(folder, name + ".png"));
        }

        foreach (var line in game.Lines) Console.WriteLine(line);
    }

    public static void Open(RunningGame game)
    {
        Theme.Fill(game.Style);
        SceneObject? shown = null;
        Build();
        game.Screen.Resized += () =>
        {
            shown!.Destroy();
            Build();
        };

        void Build()
        {
            var wide = game.Screen.IsWide;
            var canvas = Flat.New("Gallery", new CanvasScaler { ReferenceResolution = new(wide ? 2000 : 1050, 1000), Match = 0 }, new TouchReceiver());
            shown = game.Scenes.First.Add(canvas.With(ControlsBoard.Build(game.Style, wide)));
        }
    }
}
