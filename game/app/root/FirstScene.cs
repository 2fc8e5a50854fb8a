/*
 * Assembles the scene objects that outlive every table and hands them to the first scene. Build
 * adds them one by one and ends with the application, which needs the fade effect made just before
 * it. Screens are only planned here: their templates are built when first asked for. Overlays are
 * stacked by fixed canvas orders, from toasts at 19,000 up to the ad blocker at 26,000. The fade's
 * clips call back into UIFadeEffect by method name, and those calls complete the tasks that a move
 * between tables awaits.
 */
using Blackjack.DailyChallenges;
using Blackjack.Lobby;
using Blackjack.Look;
using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>
/// Builds the scene that is never unloaded: the game's root, the canvas of all screens, the sounds, and the cover between two tables.
/// </summary>
static class FirstScene
{
    // Above every screen, each of which has its own place in the order.
    const int ToastOrder = 19_000;
    /// <summary>
    /// Above the toasts and below the fade, so a blocked screen can still be covered.
    /// </summary>
    const int BlockerOrder = 20_000;
    /// <summary>
    /// The splash screen takes FadeOrder + 1, which is 25,001, to show above the cover. Keep that
    /// place free, and below AdBlockerOrder.
    /// </summary>
    const int FadeOrder = 25_000;
    const int AdBlockerOrder = 26_000;

    public static void Build(RunningGame game)
    {
        var first = game.Scenes.First;
        first.Add(new SceneObject("Sounds", new BlackjackSoundManager { audioMixer = GameSounds.Mixer }));
        first.Add(Music());
        first.Add(new SceneObject("Counts", new GameStatistics(), new BlackjackAnalytics()));
        first.Add(RewardVisualizerTemplate.Build(game.Style));
        first.Add(Screens(game.Style));
        first.Add(TooltipTemplate.Build(game.Style, ToastOrder));
        first.Add(Ads());
        var fade = Fade();
        first.Add(fade);
        // The application must drive the very effect that sits in the scene, so it is fetched from
        // the fade object, which therefore has to be built first.
        first.Add(new SceneObject("Application", new BlackjackApplication(fade.Get<UIFadeEffect>()!, HapticFeedbackProvider.Shared)));
    }

    static SceneObject Music()
    {
        var trio = new SoundSource { Clip = SoundClip.Find("music"), Loop = true, Group = GameSounds.Music };
        // The ambience starts by itself, while the trio is left to BackgroundMusic. Separate mixer
        // groups let the volume of one change without the other.
        var room = new SoundSource { Clip = SoundClip.Find("ambience"), Loop = true, Group = GameSounds.Ambience, StartsByItself = true };
        return new("Music", trio, room, new BackgroundMusic(trio));
    }

    static SceneObject Screens(Style style)
    {
        var content = Flat.New("Content").Filling();
        var blocker = Flat.New(
            "Blocker", new Canvas { OverridesOrder = true, Order = BlockerOrder }, new TouchReceiver(), new Picture(Color.Clear)).Filling();
        // Clear but touchable, so while active it would take the touches meant for the screens
        // below it. It starts inactive and is handed to the navigation as its UIBlocker.
        blocker.Active = false;
        var navigation = new NavigationScreen
        {
            Content = content.Transform,
            UIBlocker = blocker,
            DisableHiddenScreens = true,
            FinishAnimationsOnDisabledScreens = true,
            UseSortingOverrides = true,
            HandleAndroidBackButton = true,
        };
        return GameCanvas.New("Screens", new Canvas(), new TouchReceiver(),
            new ScreenManager { minWidescreenDiagonalInInches = 0 }, Templates(style), navigation)
            .With(content, blocker);
    }

    /// <summary>
    /// Stores builders without running them. PlannedScreens runs a plan once and then drops it, and
    /// a request for a base type also builds the planned screens derived from it. A screen type
    /// planned twice throws, because the plans are keyed by type.
    /// </summary>
    static PlannedScreens Templates(Style style)
    {
        var screens = new PlannedScreens();
        screens.Plan<SplashScreen>(() => SplashScreenTemplate.Build(style, FadeOrder + 1));
        screens.Plan<GameScreen>(() => GameScreenTemplate.Build(style));
        screens.Plan<QuestsScreen>(() => QuestsScreenTemplate.Build(style));
        screens.Plan<DailyChallengesGameScreen>(() => ChallengeScreenTemplates.Game(style));
        screens.Plan<DailyChallengesCalendarScreen>(() => ChallengeScreenTemplates.Calendar());
        screens.Plan<DailyChallengeRewardScreen>(() => DailyChallengeRewardScreenTemplate.Build(style));
        screens.Plan<BlackjackSimplePopup>(() => SimplePopupTemplate.Build(style));
        screens.Plan<ShopScreen>(() => ShopScreenTemplate.Build(style));
        screens.Plan<AddCoinsScreen>(() => AddCoinsScreenTemplate.Build(style));
        screens.Plan<LevelUpRewardScreen>(() => LevelUpRewardScreenTemplate.Build(style));
        screens.Plan<LanguageScreen>(() => LanguageScreenTemplate.Build(style));
        screens.Plan<SettingsScreen>(() => SettingsScreenTemplate.Build(style));
        screens.Plan<ResetGameScreen>(() => ResetGameScreenTemplate.Build(style));
        screens.Plan<LobbyScreen>(() => LobbyScreenTemplate.Build(style));
        screens.Plan<PushRewardScreen>(() => GiftTemplate.FromMessage(style));
        screens.Plan<ManualRewardScreen>(() => GiftTemplate.FromServer(style));
        screens.Plan<ShopOfflineScreen>(() => ShopOfflineScreenTemplate.Build(style));
        screens.Plan<DebugInfoScreen>(() => DebugInfoScreenTemplate.Build(style));
        screens.Plan<DebugDeckScreen>(() => DebugDeckScreenTemplate.Build(style));
        // This screen and the next share one template builder and differ only in the type
        // argument.
        screens.Plan<DebugDeckStatesScreen>(() => DebugBaseScreenTemplate.Build<DebugDeckStatesScreen>(style));
        screens.Plan<QuestsEditorScreen>(() => DebugBaseScreenTemplate.Build<QuestsEditorScreen>(style));
        return screens;
    }

    static SceneObject Ads()
    {
        var button = new Button();
        var cover = Flat.New("AdBlocker", new Canvas { Order = AdBlockerOrder }, new TouchReceiver(), new Picture(Color.Clear), button);
        cover.Active = false;
        var blocker = new BlackjackAdBlocker(cover);
        // Button and blocker need each other: the cover holds the button, and the blocker takes
        // the cover. So the click is connected last.
        button.Clicked += blocker.OnButtonClick;
        return new SceneObject("Ads", blocker, new AppStartAd(), new AppResumeAd()).With(cover);
    }

    // It covers the start with cloth, from the first frame on. Later it is black: green would flash between tables of other colours.
    static SceneObject Fade()
    {
        const float FadeTime = 0.1f;
        var alpha = Animated.Number<Picture>(static cover => cover.Alpha, static (cover, value) => cover.Alpha = value);
        // Reading red alone is enough, since the setter writes the same value to all three
        // channels: 0 is black, 255 leaves the picture's own colours.
        var light = Animated.Number<Picture>(
            static cover => cover.Tint.Red, static (cover, value) => cover.Tint = new((byte)value, (byte)value, (byte)value));
        // Has no length and changes nothing: the cloth stays as it is, and OpenedTask can end at
        // once.
        var stay = new Clip("Stay", 0).Call(0, nameof(UIFadeEffect.OpenAnimationComplete));
        // Fades in over 0.1 seconds with the tint at 0, which makes the cloth black. OpenedTask
        // ends only at the last key, when the cover is opaque.
        var open = new Clip("Cover", FadeTime).Change(alpha, Keys.From(0f).To(FadeTime, 1)).Change(light, Keys.From(0f))
            .Call(FadeTime, nameof(UIFadeEffect.OpenAnimationComplete));
        // Leaves the tint alone, so the cover fades out in whatever colour it had, cloth or black.
        var close = new Clip("Uncover", FadeTime).Change(alpha, Keys.From(1f).To(FadeTime, 0))
            .Call(FadeTime, nameof(UIFadeEffect.CloseAnimationComplete));
        // The trigger names must match those that UIFadeEffect sets. StillCovered is for the first
        // Open, Covered for those after it.
        var machine = new StateMachine("Fade")
            .State("Start").State("StillCovered", stay).State("Covered", open).State("Uncovered", close)
            .Go("Start", "StillCovered", on: "Open")
            .GoFromAny("Covered", on: "Open")
            .GoFromAny("Uncovered", on: "Close");
        // The object is switched off after each uncovering. A machine that fell back to Start
        // would then play StillCovered, which does not raise the alpha from 0, and report a cover
        // that nobody sees.
        var animator = new Animator(machine) { KeepState = true };
        var cover = new Picture(SplashArt.Cloth());
        return Flat.New("Fade", new Canvas { Order = FadeOrder }, new TouchReceiver(), animator, new UIFadeEffect(animator, cover), cover);
    }
}
