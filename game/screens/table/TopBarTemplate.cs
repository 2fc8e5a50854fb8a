/*
 * Assembles the top bar's tree of controls and hands the parts that change later to a new
 * UITopBar. Build makes the controls first, then the bar that refers to them, and last wires the
 * clicks to the bar's methods, which need the bar to exist. Parts are found again by child names
 * such as Credits, Dot and LevelProgress, so a renamed child must be renamed in its lookup too.
 * Most buttons carry two placements, one for wide windows and one for tall ones.
 */
using Blackjack.UI.Utils;
using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>Builds the strip above the table: the lobby's button, the balance, the level and the other buttons.</summary>
public static class TopBarTemplate
{
    /// <summary>Above every screen, for the moment in which a screen pays out to the balance.</summary>
    public const int LiftedOrder = 15_000;

    public static SceneObject Build(Style style, bool withDailyChallenge = true)
    {
        // Lifted looks up Credits in the balance and adds the TopBarBalance that the bar reads
        // below, so it has to run before the bar is made.
        var balance = Lifted(style, Balance(style)).At(Flat.TopLeft, 74, 0, 300, 68);
        var level = Level(style);

        // From the settings leftwards in the order in which they open, so that a newcomer's bar has no hole.
        var quests = InPlaceOfQuests(style.IconButton("Quests", "quest").WithDot(style));
        // Shares its place with the quests button; UpdateQuestButtons shows at most one of the
        // two.
        var lockedQuests = InPlaceOfQuests(LockedQuests(style));
        var challenge = LeftOfSettings(style.IconButton("DailyChallenge", "daily").WithDot(style), places: 2);
        challenge.Active = withDailyChallenge;
        var settings = style.IconButton("Settings", "gear").InWide(Flat.TopRight, -28, -22, 68, 68).InTall(Flat.TopRight, -28, -30, 92, 92);
        // In a wide window this is the third place left of the settings, -28 - 3 * 80 = -268. In a
        // tall one it moves to a second row under the settings button.
        var adsRemoval = AdsRemoval(style).InWide(Flat.TopRight, -268, -22, 68, 68).InTall(Flat.TopRight, -28, -210, 92, 92);
        var bar = new UITopBar
        {
            CreditsValue = balance.Find("Credits")!.Add(new KestruneValueLabel { duration = 0.6f, useCommaSeparatorFormat = true }),
            TopBarBalance = balance.Get<TopBarBalance>()!,
            ShopButton = balance.Get<Button>()!,
            ExperienceBar = level.Add(ExperienceBar(level)),
            LobbyButtonGroup = style.IconButton("Lobby", "lobby").InWide(Flat.TopLeft, 28, -22, 68, 68).InTall(Flat.TopLeft, 28, -30, 92, 92),
            DailyChallengeButton = challenge.Add(new DailyChallengeButtonController(challenge, challenge.Find("Dot")!)),
            AdsRemovalButton = adsRemoval.Get<AdsRemovalButton>()!,
            QuestsButton = quests,
            QuestNotificationDot = quests.Find("Dot")!,
            LockedQuestsButton = lockedQuests,
            QuestButtonTooltip = lockedQuests.Get<GameScreenButtonTooltip>()!,
            QuestTooltip = QuestTooltipTemplate.Build(style).Get<QuestTooltip>()!,
            MercyDebugGroup = Controls.New("MercyLight", style.Looks.Dot)
                .InWide(Flat.TopRight, -150, -111, 22, 22).InTall(Flat.TopLeft, 28, -210, 30, 30),
            DeckDebugButton = style.QuietButton("DeckDebug", "Deck")
                .InWide(Flat.TopRight, -28, -100, 110, 44, 21).InTall(Flat.TopLeft, 72, -210, 150, 60, 28),
        };
        // These start hidden and wait for the bar's own methods to show them, so nothing flashes
        // up before Initialize has run.
        lockedQuests.Active = adsRemoval.Active = bar.MercyDebugGroup.Active = bar.DeckDebugButton.Active = false;

        // The settings button has no property on the bar; its click handler is the only link
        // between them. The quest tooltip comes last, to be drawn over the buttons.
        var controls = Flat.New("SafeArea", new SafeAreaChecker()).Filling().With(
            bar.LobbyButtonGroup.OnClick(bar.OnClickLobby),
            MoreChips(style, balance.OnClick(bar.OnClickAddCoins)),
            LevelRow(level),
            quests.OnClick(bar.OnClickQuests),
            challenge.OnClick(bar.OnClickDailyChallenge),
            settings.OnClick(bar.OnClickSettings),
            adsRemoval,
            lockedQuests,
            bar.MercyDebugGroup,
            bar.DeckDebugButton.OnClick(bar.OnClickDeckDebug),
            bar.QuestTooltip.Object);
        // Stays outside the safe area so that it reaches the window's edges, and comes before the
        // controls so that it lies behind them.
        var shade = Controls.New("Shade", style.Looks.Shade, new() { On = true, Value = 0.3f }).Stretched(Flat.Top, 0, 170);
        return Flat.New("TopBar", bar, new TouchReceiver()).Filling().With(shade, controls);
    }

    /// <summary>The balance; a click on it leads to more chips.</summary>
    public static SceneObject Balance(Style style)
    {
        var number = new Label(new TextFormat(style.Number) { Place = TextPlace.Middle, SmallestSize = 12 });
        var credits = Flat.New("Credits", number).At(Flat.Left, 68, 0, 164, 40);
        return style.Pressable("AddCoins", style.Looks.Balance, new() { Icon = "plus" }).With(credits);
    }

    public static SceneObject Level(Style style)
    {
        // Starts dark and lets touches through; LevelBarMotion's clips raise the alpha. It is
        // added after the progress, whose shape it covers, and UIExperienceBar gives both the same
        // fill.
        var highlight = new ControlSkin(style.Looks.ProgressLight) { Alpha = 0, Touchable = false };
        return Controls.New("Level", style.Looks.LevelBar).With(
            InLevelBar(style.Progress("LevelProgress")), InLevelBar(Flat.New(LevelBarMotion.Highlight, highlight)));
    }

    /// <summary>In a tall window the balance grows with the buttons, away from the one at its left.</summary>
    static SceneObject MoreChips(Style style, SceneObject balance)
    {
        // The tweaks move and scale the inner object, while the outer corner keeps its fixed
        // place.
        var tweaks = new MoreChipsButtonsOrientationTweaks
        {
            landscapeScale = 1,
            landscapePosY = -22,
            portraitScale = style.TallZoom,
            portraitPosY = -30,
        };
        // Both objects have no size, so scaling spreads from the corner point. At scale 1 the
        // balance begins at 34 + 74 = 108, which is 12 past the lobby button's right edge at 28 +
        // 68 = 96.
        return Flat.New("MoreChipsCorner").At(Flat.TopLeft, 34, 0, 0, 0).With(
            Flat.New("MoreChips", tweaks).At(Flat.TopLeft, 0, 0, 0, 0).With(balance));
    }

    /// <summary>The level stands in the middle of the buttons' row; in a tall window the row's layout hangs it below them.</summary>
    static SceneObject LevelRow(SceneObject level)
    {
        var container = Flat.Column(0, level.Sized(0, 68).TallHeight(56)).Sized(0, 68);
        container.Get<VerticalLayout>()!.Alignment = Flat.Middle;
        var below = new VerticalLayout { Padding = new(0, 0, 110, 0), ControlsWidth = true, ExpandsWidth = true };
        // Centred on the buttons' row: those start 22 below the top and are 68 high, so their
        // middle is at 22 + 34 = 56.
        var row = Flat.New("LevelRow", below, new XPBarOrientationTweaks(container) { widthInLandscapeMode = 420 }).At(Flat.Top, 0, -56, 844, 68);
        // With the pivot in the middle, the -56 above places the row's centre and not its top
        // edge.
        row.Place().Pivot = Flat.Middle;
        return row.With(container);
    }

    /// <summary>
    /// Needs the finished level control, since it finds both fills by name among its children.
    /// </summary>
    static UIExperienceBar ExperienceBar(SceneObject level) => new(
        level.Add(new Animator(LevelBarMotion.Machine)),
        levels: level.Get<ControlSkin>()!,
        progress: level.Find("LevelProgress")!.Get<ControlSkin>()!,
        highlight: level.Find(LevelBarMotion.Highlight)!.Get<ControlSkin>()!);

    /// <summary>
    /// Gives the balance what it needs to rise above other screens: a canvas order, a glow and a
    /// dark cover.
    /// </summary>
    static SceneObject Lifted(Style style, SceneObject balance)
    {
        var dark = Flat.New("DarkOverlay", new CanvasGroup(), new Picture(style.Backdrop) { Touchable = false }).Filling();
        var glow = Controls.New("PulseGlow", style.Looks.Halo, behaviour: new CanvasGroup()).Filling();
        // Both stay inactive until TopBarBalance plays, so the balance looks plain at rest.
        dark.Active = glow.Active = false;
        balance.Add(new TouchReceiver());
        var canvas = balance.Get<Canvas>()!;
        // Has no effect yet; TopBarBalance turns OverridesOrder on only for the time of the lift.
        canvas.Order = LiftedOrder;
        balance.Add(new TopBarBalance
        {
            balanceCanvas = canvas,
            darkOverlay = dark.Get<CanvasGroup>()!,
            pulseGlow = glow.Get<CanvasGroup>()!,
            balanceTextRectTransform = balance.Find("Credits")!.Place(),
            sfxGlow = balance.Add(GameSounds.Player("glow")),
        });
        // The dark cover is added last so that it lies over the number and the glow as well.
        return balance.With(glow, dark);
    }

    static SceneObject LockedQuests(Style style)
    {
        var button = style.IconButton("LockedQuests", "lock");
        var bubble = Controls.New("Tooltip", style.Looks.Tooltip, new() { Value = 0.65f }).At(Flat.Bottom, -45, -76, 300, 60);
        button.Add(new GameScreenButtonTooltip(button.Get<Button>()!, bubble.Get<ControlSkin>()!));
        // Only the bubble sits under the zoomed object, so the lock button keeps its own size.
        return button.With(Flat.New("Zoomed", new Zoomed()).Filling().With(bubble));
    }

    static SceneObject AdsRemoval(Style style)
    {
        var button = style.IconButton("AdsRemoval", "noads");
        // The canvas group is added to the button first because the AdsRemovalButton takes it in
        // its constructor.
        var offer = button.Add(new AdsRemovalButton(button.Add(new CanvasGroup())));
        return button.OnPriceClick(offer.OnButtonClick);
    }

    static SceneObject InLevelBar(SceneObject bar)
    {
        // Insets of 65 at each side keep the strip clear of the level numbers at the ends.
        var place = bar.Filling(left: 65, right: 65).Place();
        (place.AnchorMin, place.AnchorMax) = (new(0, 0.427f), new(1, 0.573f));
        return bar;
    }

    public static SceneObject InPlaceOfQuests(SceneObject button) => LeftOfSettings(button, places: 1);

    /// <summary>
    /// One place is a button and a gap: 68 + 12 = 80 wide, 92 + 14 = 106 tall. Two places therefore
    /// give -188 in a wide window and -240 in a tall one.
    /// </summary>
    static SceneObject LeftOfSettings(SceneObject button, int places) =>
        button.InWide(Flat.TopRight, -28 - (80 * places), -22, 68, 68).InTall(Flat.TopRight, -28 - (106 * places), -30, 92, 92);
}
