/*
 * Shows the pages of the gallery, either in a window or as picture files. Show chooses the way,
 * Open replaces the content of the first scene with a Page, and Page builds the entry from Pages
 * that its number stands for. SavePictures opens one page after the other, resizes the game for
 * each shape and saves what is drawn. In both ways a server inside the process answers web
 * requests. The result serves as an exit code, where 0 means that all went well.
 */
using Backend;
using Blackjack;
using Blackjack.Look;
using Engine;
using KestRune.UI;

namespace Tests.Gallery;

/// <summary>Pages to look at: every control in every state, and screens.</summary>
static class Gallery
{
    /// <summary>
    /// The order is that of PageDown, and the names become file names. Two names do more:
    /// "controls" gets its own sizes and scale, and "creatives" is followed by the steps of its
    /// Tour.
    /// </summary>
    static readonly (string Name, Func<Style, bool, SceneObject> Build)[] Pages =
    [
        ("controls", ControlsBoard.Build),
        ("table", (style, _) => TableDisplay(style)),
        ("settings", (style, _) => SettingsScreenTemplate.Sheet(style)),
        ("question", (style, _) => style.Popup(
            "Text/DailyChallenges_ExitPopupTitle",
            "Text/DailyChallenges_ExitPopupMessage",
            style.PrimaryButton("Yes", "Text/Common_Yes"),
            style.QuietButton("No", "Text/Common_No"))),
        ("gift", (style, _) => style.Popup(
            "Text/DeckChangedPopup_Title",
            "Text/GDPR_Message",
            style.Amount("Reward", "5,000", 70),
            style.Countdown("TimeLeft"),
            style.PrimaryButton("Claim", "Text/Common_Ok"))),
        ("creatives", (style, _) => CreativesHost.Build(style)),
    ];

    /// <summary>
    /// In a window, where PageDown leads to the next page and Tab to the next language, by hand or by a script; or, with a folder, as
    /// pictures.
    /// </summary>
    public static int Show(string? scriptOrFolder, string? language)
    {
        // Anything that is not an existing file counts as a folder, which SavePictures creates if
        // need be.
        if (scriptOrFolder != null && !File.Exists(scriptOrFolder)) return SavePictures(scriptOrFolder, language);

        using var window = new WindowHost("Gallery", new(1600, 1000));
        using var game = HeadlessGame.Start(setup => setup with
        {
            Stepped = false,
            StartTime = DateTimeOffset.Now,
            Graphics = window.Graphics,
            WebHandler = new ServerInProcess(new()),
        });
        Open(game.Game);
        if (scriptOrFolder == null)
        {
            window.Run(game.Game);
            return 0;
        }

        // Play returns null when the script got through, otherwise what went wrong.
        var failure = window.Play(game.Game, Script.Parse(File.ReadAllText(scriptOrFolder)));
        Console.WriteLine(failure);
        return failure == null ? 0 : 1;
    }

    /// <summary>Shows one page in the place of the last.</summary>
    public static void Open(RunningGame game, int page = 0)
    {
        using var _ = game.Enter();
        Theme.Fill(game.Style);
        // Page calls this from its own update, so the caller's own object can be among the roots
        // that go.
        foreach (var old in game.Scenes.First.Roots) old.Destroy();
        game.Scenes.First.Add(Flat.New("Gallery", new Page(page)));
    }

    static int SavePictures(string folder, string? language)
    {
        Directory.CreateDirectory(folder);
        using var picture = new FlatPicture();
        var server = new ServerInProcess(new(time: new GameTimeProvider()));
        using var game = HeadlessGame.Start(setup => setup with { Graphics = picture, WebHandler = server });
        if (language != null) game.Game.Translations.Choose(language);
        for (var i = 0; i < Pages.Length; i++)
        {
            Open(game.Game, i);
            Save(Pages[i].Name);
            // The Tour goes on from the page as it was just saved, and each of its steps starts
            // where the one before stopped, so neither order nor names can change freely.
            foreach (var (name, steps) in Pages[i].Name == "creatives" ? CreativesHost.Tour : [])
            {
                game.Play(steps);
                Save($"creatives-{name}");
            }
        }

        foreach (var line in game.Lines) Console.WriteLine(line);
        // Every journal line above plain information counts as a failure, although the pictures
        // have been written.
        return game.Lines.Count(line => line.Kind != JournalKind.Info);

        void Save(string name)
        {
            var large = name == "controls";
            var shapes = large ? new[] { ("wide", 2000, 1990), ("tall", 1050, 3700) } : [("wide", 1600, 1000), ("tall", 900, 1600)];
            foreach (var (shape, width, height) in shapes)
            {
                game.Resize(width, height);
                // Page notices the turn in its update and builds again, so some frames must pass
                // between the new size and the picture.
                game.Run(seconds: 0.5);
                picture.Save(Path.Combine(folder, $"{name}-{shape}.png"));
            }
        }
    }

    /// <summary>The actions where the player may split.</summary>
    static SceneObject TableDisplay(Style style)
    {
        var screen = GameScreenTemplate.Build(style);
        screen.Find("Credits")!.Get<Label>()!.Text = "128,450";
        screen.Find("Level")!.Get<ControlSkin>()!.Face = new() { Text = "12", Detail = "13", OnTable = true };
        screen.Find("LevelProgress")!.Get<ControlSkin>()!.Face = new() { Value = 0.62f };
        // The screen has no logic here that would hide what does not belong to this moment. A name
        // that is no longer in the template makes the lookup fail.
        foreach (var name in new[] { "Bets", "BetShade", "WaitingForBet", "ChipStack", "InsureYes", "InsureNo" }) screen.Find(name)!.Active = false;
        return screen;
    }

    /// <summary>
    /// Numbers run round: with six pages, number 6 gives the first again. So PageDown and Tab can
    /// count on without end.
    /// </summary>
    static T At<T>(IReadOnlyList<T> all, int number) => all[number % all.Count];

    /// <summary>Builds its page again when the window turns. Screens come without their logic, which needs a game around it.</summary>
    sealed class Page(int number) : Component
    {
        readonly int number = number;
        /// <summary>
        /// Null until the first build, so the first update builds in any case.
        /// </summary>
        bool? wide;
        /// <summary>
        /// Starts at 0 and is raised before use, so the first Tab picks the second language.
        /// </summary>
        int language;

        /// <summary>The screen keeps its logic, and with it what the visitor has done.</summary>
        bool alive;

        protected override void OnUpdate()
        {
            if (Game.Input.WasPressed("Tab")) Game.Translations.Choose(At(Game.Translations.Languages, ++language).Name);
            // After Open this page is being replaced, so it must not build as well.
            if (Game.Input.WasPressed("PageDown")) Open(Game, number + 1);
            else if (wide != Game.Screen.IsWide && !alive) Build();
        }

        /// <summary>
        /// Logic is what comes from outside the engine's assembly, apart from the parts that handle
        /// input, animation and the turning of the screen. Those stay so that the controls can
        /// still be tried.
        /// </summary>
        static bool IsLogic(Component part) =>
            part is not (Selectable or BaseControlAnimation or OrientationTweaks) && part.GetType().Assembly != typeof(Component).Assembly;

        void Build()
        {
            wide = Game.Screen.IsWide;
            // Copied to an array first, since destroying children changes the collection being
            // walked.
            foreach (var old in Transform.LivingChildren.ToArray()) old.Object.Destroy();
            var (name, build) = At(Pages, number);
            // The widths are those that SavePictures uses for this page, so the board fits both
            // shapes.
            var units = name == "controls"
                ? new CanvasScaler { ReferenceResolution = new(wide.Value ? 2000 : 1050, 1000), Match = 0 }
                : new CanvasScaler();
            var shown = build(Game.Style, wide.Value);
            // True for the creatives page alone. From then on OnUpdate no longer rebuilds when the
            // window turns, as that would throw away what the visitor has opened.
            alive = shown.Get<CreativesHost>().Exists();
            foreach (var logic in shown.GetBelow<Component>().Where(IsLogic))
            {
                if (!alive) logic.Destroy();
            }

            // Comes after the clearing, so the logic taken out above is not part of what joins the
            // scene.
            Object.Add(Flat.New("Page", units, new TouchReceiver(), new ScreenManager()).With(shown));
        }
    }
}
