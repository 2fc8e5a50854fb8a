/*
 * Opens the game's screens in a full played game and checks that they come to rest, close without
 * leftovers, and fit their texts into windows of several shapes. Openings maps the type of a
 * screen to a function that pushes it with a suitable intent; both theories go through this table,
 * and the first also compares its keys with the templates of the screen factory, so a new screen
 * without an entry fails there. Several openings read the running game, so a PlayedGame has to
 * exist before they are called.
 */
using System.Numerics;
using Blackjack;
using Blackjack.DailyChallenges;
using Blackjack.Lobby;
using Engine;
using KestRune.UI;
using Newtonsoft.Json.Linq;
using Xunit;

namespace Tests.Screens;

public sealed class ScreensTests
{
    /// <summary>A way to open each screen that the game has.</summary>
    internal static readonly Dictionary<Type, Func<INavigation, UIScreenWithoutIntent>> Openings = new()
    {
        [typeof(SplashScreen)] = static screens => screens.Push<SplashScreen>(),
        [typeof(GameScreen)] = static screens => screens.Push<GameScreen, GameScreenIntent>(IntentOfTable()),
        [typeof(QuestsScreen)] = static screens => screens.Push<QuestsScreen, QuestsScreenIntent>(IntentOfQuests()),
        [typeof(DailyChallengeRewardScreen)] = static screens =>
            screens.Push<DailyChallengeRewardScreen, DailyChallengeRewardScreenIntent>(new(1_500)),
        [typeof(BlackjackSimplePopup)] = static screens => screens.Push<SimplePopup, SimplePopupIntent>(LongestQuestion),
        [typeof(ShopScreen)] = static screens => screens.Push<ShopScreen, ShopScreenIntent>(new(BlackjackIAPService.Instance)),
        [typeof(AddCoinsScreen)] = static screens => screens.Push<AddCoinsScreen>(),
        [typeof(LevelUpRewardScreen)] = static screens =>
        {
            // The reward of level 13 is put into the profile first, and the screen is then opened
            // for that same level. Keep the two numbers equal, and within the levels that the
            // configuration knows, or the lookup gives null and this line throws.
            BlackjackApplication.Instance.PlayerProfile.AddReward(BlackjackConfig.GetPlayerLevelData(13)!.Reward);
            return screens.Push<LevelUpRewardScreen, LevelUpRewardIntent>(new(Level: 13, false, false));
        },
        [typeof(SettingsScreen)] = static screens => screens.Push<SettingsScreen, SettingsScreenIntent>(new(false)),
        [typeof(ResetGameScreen)] = static screens => screens.Push<ResetGameScreen, ResetGameIntent>(new(null, 90_000)),
        [typeof(LobbyScreen)] = static screens => screens.Push<LobbyScreen, LobbyScreenIntent>(new()),
        [typeof(PushRewardScreen)] = static screens => screens.Push<PushRewardScreen, PushRewardScreenIntent>(new(2_500)),
        [typeof(ManualRewardScreen)] = static screens =>
            screens.Push<ManualRewardScreen, ManualRewardScreenIntent>(new(new() { Reward = new() { Quantity = 1_000_000 } })),
        [typeof(ShopOfflineScreen)] = static screens => screens.Push<ShopOfflineScreen>(),
        [typeof(LanguageScreen)] = static screens => screens.Push<LanguageScreen>(),
    };

    /// <summary>These need the notebook, and are tested with it.</summary>
    static readonly Type[] AtTheChallengeTable = [typeof(DailyChallengesGameScreen), typeof(DailyChallengesCalendarScreen)];

    /// <summary>These speak English only, and have tests of their own.</summary>
    static readonly Type[] ForDevelopers =
        [typeof(DebugInfoScreen), typeof(DebugDeckScreen), typeof(DebugDeckStatesScreen), typeof(QuestsEditorScreen)];

    /// <summary>
    /// The popup is looked up in Openings as BlackjackSimplePopup, the type on its template, though
    /// it is pushed as SimplePopup.
    /// </summary>
    static SimplePopupIntent LongestQuestion => new()
    {
        TitleKey = "Text/ResetOnUpdatePopup_Title",
        MessageKey = "Text/ResetOnUpdatePopup_Message",
        YesButtonTextKey = "Text/ResetOnUpdatePopup_Yes",
        NoButtonTextKey = "Text/ResetOnUpdatePopup_No",
    };

    /// <summary>
    /// One case for each key of Openings, so a new entry there is tested without a change here.
    /// </summary>
    public static TheoryData<Type> Screens => [.. Openings.Keys];

    /// <summary>
    /// The cases come from the language list in the output folder, so a language added to that file
    /// gets its own run through all the screens.
    /// </summary>
    public static TheoryData<string> Languages =>
        [.. JArray.Parse(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "resources/texts/languages.json"))).Select(each => (string)each["name"]!)];

    [Theory]
    [MemberData(nameof(Screens))]
    public void A_screen_comes_goes_and_leaves_nothing_behind(Type kind)
    {
        using var game = new PlayedGame();
        var headless = game.Headless;
        var templates = Templates().Except(AtTheChallengeTable).Except(ForDevelopers);
        // Both sides must match exactly: a template without an opening fails, and so does an
        // opening without a template. Sorted names are compared because the order of the templates
        // does not matter.
        Assert.Equal(Openings.Keys.Select(static known => known.Name).Order(), templates.Select(static known => known.Name).Order());
        // Taken after the templates have been built, so nothing that building them adds can count
        // as left behind by the screen.
        var before = WhatIsThere(headless.Game);

        var screen = Openings[kind](game.Navigation);
        headless.Run(seconds: 3);
        // A screen without an animator skips this. For the others, three seconds must be enough
        // for the opening animation to end in Idle.
        if (screen.Get<Animator>() is { } animator) Assert.Equal(AnimatorId.Of("Idle"), animator.Current().Id);

        screen.Close();
        headless.Run(seconds: 3);
        // Closing has to do more than hide the screen: its task must end, so that whoever awaits
        // it goes on, and the navigation must take input again.
        Assert.True(screen.CloseTask.IsCompleted);
        Assert.True(game.Navigation.InputEnabled);
        Assert.Equal(before, WhatIsThere(headless.Game));
        Assert.Empty(headless.Lines);
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void Every_text_fits_its_place(string language)
    {
        using var game = new PlayedGame(language);
        // Two wide windows, two tall ones, and one that is barely taller than wide. One game goes
        // through all of them, so the screens also meet the state that earlier openings and
        // resizes left.
        foreach (var (width, height) in new[] { (1600, 1000), (1280, 800), (900, 1600), (540, 960), (1000, 1040) })
        {
            game.Headless.Resize(width, height);
            foreach (var (kind, open) in Openings)
            {
                var screen = open(game.Navigation);
                game.Headless.Run(seconds: 2);
                // The name and the width are equal on both sides by design; they only make a
                // failure say which screen and window it was. The third part lists the misfits and
                // must be empty.
                Assert.Equal((kind.Name, width, ""), (kind.Name, width, string.Join(", ", Misfits(screen.Object, new(width, height)))));
                // The pop is awaited before the loop goes on, so the next screen does not open on
                // top of this one.
                game.Headless.ResultOf(Closed(game.Navigation));
            }
        }

        Assert.Empty(game.Headless.Lines);
    }

    [Fact]
    public void A_question_and_the_top_bar_follow_the_window_there_and_back()
    {
        using var game = new PlayedGame();
        var question = Openings[typeof(BlackjackSimplePopup)](game.Navigation).Object;
        var bar = game.Headless.Game.Scenes.FindFirst<UITopBar>()!.Object;
        SceneObject[] parts = [question.Find("Sheet")!, question.Find("Yes")!, bar.Find("Level")!, bar.Find("AddCoins")!];
        // The calls run from left to right and each one resizes the window, so it goes wide, tall
        // and wide again. The order matters, as the last result shows whether the way back
        // restores the first layout.
        var (wide, tall, wideAgain) = (Corners(1600, 1000), Corners(900, 1600), Corners(1600, 1000));
        Assert.Equal(wide, wideAgain);
        // Index 0 is the sheet and 1 its Yes button: in height, the button must lie wholly within
        // the sheet.
        Assert.All([wide, tall], static seen => Assert.True(seen[0].Low.Y < seen[1].Low.Y && seen[1].High.Y < seen[0].High.Y));
        // Index 2 is the level and 3 the button that adds coins. In the wide window the level
        // begins to the right of where the button ends; in the tall one its upper edge is below
        // the button's lower edge.
        Assert.True(wide[2].Low.X > wide[3].High.X && tall[2].High.Y < tall[3].Low.Y, "The level stands beside the balance, or below it.");

        (Vector3 Low, Vector3 High)[] Corners(int width, int height)
        {
            game.Headless.Resize(width, height);
            game.Run(seconds: 1);
            return Array.ConvertAll(parts, static part =>
            {
                var corners = new Vector3[4];
                part.Place().GetWorldCorners(corners);
                // Corner 0 is the bottom left and corner 2 the top right. Rounding keeps tiny
                // fractions from making the two wide layouts unequal.
                return (Vector3.Round(corners[0]), Vector3.Round(corners[2]));
            });
        }
    }

    internal static List<SceneObject> AllTemplates()
    {
        // Asks for the common base class instead of one screen, and reads the list only after that
        // call. A game must be running, since without a factory the call throws.
        var screens = (PlannedScreens)UIScreenFactory.Instance!;
        screens.Build(typeof(UIScreenWithoutIntent));
        return screens.ScreenTemplates;
    }

    static IEnumerable<Type> Templates() => AllTemplates().Select(static template => template.Get<UIScreenWithoutIntent>()!.GetType());

    /// <summary>
    /// Gives the pop a result, because ResultOf is used here with a task that returns a value.
    /// </summary>
    static async Task<bool> Closed(NavigationScreen screens)
    {
        await screens.Pop();
        return true;
    }

    static GameScreenIntent IntentOfTable()
    {
        var game = BlackjackApplication.Instance;
        // The controller is searched in the scenes of the running game, so this works only while a
        // table is there.
        var table = RunningGame.Current.Scenes.FindFirst<BlackjackTableController>()!;
        return new(game.PlayerProfile, table, game.DailyChallengeManager, game.BlackjackAds, game.QuestManager, game.HapticFeedbackManager);
    }

    static QuestsScreenIntent IntentOfQuests()
    {
        var game = BlackjackApplication.Instance;
        // Raises the level to the one that unlocks quests and never lowers it: with an unlock
        // level of 5, level 3 becomes 5 and level 13 stays.
        game.PlayerProfile.Level = Math.Max(game.PlayerProfile.Level, game.QuestManager.UnlockLevel);
        var topBar = RunningGame.Current.Scenes.FindFirst<UITopBar>()!;
        return new(game.QuestManager, topBar, topBar.UpdateCreditLabel, game.HapticFeedbackManager);
    }

    /// <summary>
    /// Lists, in sorted order, the names of the objects that carry a counted component, inactive
    /// ones included. An object with several components gives one line, but two objects of the same
    /// name give two, so a leftover twin is noticed.
    /// </summary>
    static string WhatIsThere(RunningGame game)
    {
        // A silent source is kept for the next sound.
        var parts = game.Scenes.All<Component>(alsoInactive: true).Where(static part => part is not SoundSource { Playing: false });
        return string.Join('\n', parts.Select(static part => part.Object).Distinct().Select(static thing => thing.Name).Order());
    }

    /// <summary>Texts that leave the window, or have to be smaller than anyone should read.</summary>
    static IEnumerable<string> Misfits(SceneObject screen, Vector2 window)
    {
        foreach (var shown in screen.GetBelow<IShowsText>(alsoInactive: false).Where(static shown => shown.Text != ""))
        {
            var place = ((Component)shown).Object.Place();
            var corners = new Vector3[4];
            place.GetWorldCorners(corners);
            // One unit of tolerance at each edge: in a window 1600 wide, a right edge at 1601
            // still counts as inside.
            var inside = corners[0].X >= -1 && corners[0].Y >= -1 && corners[2].X <= window.X + 1 && corners[2].Y <= window.Y + 1;

            // A label may shrink to four fifths, and break into two lines.
            var needed = shown switch
            {
                ControlSkin control => control.PreferredWidth,
                Label { PreferredHeight: var height } label => height > place.Size.Y + 1 ? float.PositiveInfinity : 0,
                _ => 0,
            };
            // Only a text with a space can break, so a single long word has to fit on one line.
            var lines = shown.Text.Contains(' ', StringComparison.Ordinal) ? 2 : 1;
            // What lies in a scroll view may be outside the window, as it can be scrolled into
            // sight; the rule for its size still holds.
            var scrolls = place.Object.GetAbove<ScrollView>() != null;
            // A control that prefers 500 and has a space in its text needs 500 * 0.8 / 2 = 200,
            // and without a space 400. A label that is too high for its place has an infinite need
            // and is always reported; one that fits has a need of 0, so only its position can
            // fail.
            if ((!inside && !scrolls) || needed * 0.8f / lines > place.Size.X + 1) yield return $"{place.Object.Name}: {shown.Text}";
        }
    }
}
