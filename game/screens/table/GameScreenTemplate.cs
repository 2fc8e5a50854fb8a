/*
 * Builds the whole display of the table, for wide and for tall windows, and connects it to a
 * GameScreen. Build makes the buttons first, because the screen, the command bar and the rows all
 * refer to the same objects. It then creates the screen with its controls, lets Bind attach the
 * taps, and puts everything into one tree. The smaller methods make single kinds of parts; the
 * internal ones can also serve other templates.
 */
using Engine;
using Kestrune.Ads;
using static Blackjack.MainScreenButton;

namespace Blackjack;

/// <summary>
/// The display around the table. The actions have four fixed places, so that a second quick press on one never lands on
/// another: what is not allowed leaves its place empty.
/// </summary>
public static class GameScreenTemplate
{
    /// <summary>More than the window, or the print on the cloth would show through the band's fading ends.</summary>
    internal const float TallBandWidth = 1400;

    public static SceneObject Build(Style style)
    {
        // One set of objects for everything below: a button is placed in the tree, bound to its
        // tap and given its hint through this dictionary.
        var buttons = Buttons(style);
        var actions = Actions(buttons);
        var autoDeal = style.QuietButton("AutoDeal", "Text/Table_Auto", "auto")
            .InWide(Flat.BottomRight, -28, 150, 196, 60, 26).InTall(Flat.BottomRight, -28, 30, 190, 124, 38);
        // In a wide window it takes the very place of AutoDeal. In a tall one it stands at the
        // left, level with the hint button at the right.
        var stopAutoDeal = style.QuietButton("StopAutoDeal", "Text/Table_StopAuto", "pause")
            .InWide(Flat.BottomRight, -28, 150, 196, 60, 26).InTall(Flat.BottomLeft, 28, 290, 190, 104, 38);
        // It becomes a child of the hint button further down, so these positions count from that
        // button's corner and not from the window's.
        var hintTooltip = Controls.New("HintTooltip", style.Looks.Tooltip, new() { Text = "Text/Table_HintTooltip", Value = 0.89f, On = true })
            .InWide(Flat.TopRight, 0, 76, 420, 60, 23).InTall(Flat.TopRight, 0, 58, 400, 46, 27);
        // Kept in variables because each amount is needed twice: inside its banner and in
        // WinningsLabels, through which the screen writes the number.
        var (won, blackjack) = (style.Amount("Winnings", ""), BlackjackWinnings(style));

        // While the bet is made, the bar with the decisions waits below the window.
        var commandBar = Flat.New("CommandBar", new UICommandBarContainerVerticalMover { anchorOffsetBetMode = -1 })
            .Stretched(Flat.Bottom, 0, 0).With(actions);
        var screen = new GameScreen
        {
            AndroidBackClosesScreen = false,
            TopBar = TopBarTemplate.Build(style).Get<UITopBar>()!,
            Buttons = buttons,
            AutoDealButton = autoDeal,
            StopAutoDealGroup = stopAutoDeal,
            WaitingForBetGroup = Controls.New("WaitingForBet", style.Looks.Prompt, new() { Text = "Text/Table_PlaceYourBet" })
                .InWide(Flat.Bottom, 0, 252, 900, 100).InTall(Flat.Bottom, 0, 430, 844, 100),
            BetShade = Shade(style, "BetShade", inWide: 360, inTall: 500),
            ActionShade = Shade(style, "ActionShade", inWide: 160, inTall: 400),
            CommandBarMover = commandBar.Get<UICommandBarContainerVerticalMover>()!,
            WonGroup = Win(style, "Won", "Text/Table_YouWin", won),
            BlackjackGroup = Win(style, "Blackjack", "Text/Table_Blackjack", YouWin(style, blackjack)),
            PushGroup = NoWin(style, "Push", "Text/Table_Push"),
            LostGroup = NoWin(style, "Lost", "Text/Table_DealerWins"),
            BustedGroup = NoWin(style, "Busted", "Text/Table_Bust"),
            InsuranceLostGroup = NoWin(style, "InsuranceLost", "Text/Table_InsuranceLost"),
            WinningsLabels = [won.Get<IShowsText>()!, blackjack.Get<IShowsText>()!],
            HintTooltip = new(hintTooltip),
            HitHintEffect = Hinted(style, buttons[Hit]),
            StandHintEffect = Hinted(style, buttons[Stand]),
            SplitHintEffect = Hinted(style, buttons[Split]),
            DoubleHintEffect = Hinted(style, buttons[MainScreenButton.Double]),
            InsuranceHintEffect = Hinted(style, buttons[InsureNo]),
        };
        // The handlers are methods of the screen, so this can only follow its creation.
        Bind(screen);
        // The anchors are shares of the parent's height. DecisionsRoom is 1000 high, so the bands
        // sit around 73 in a wide window and 205 in a tall one.
        var results = Results(new() { landscapeMinMaxAnchorsY = 0.073f, portraitMinMaxAnchorsY = 0.205f }).With(
            screen.WonGroup, screen.BlackjackGroup, screen.PushGroup, screen.LostGroup, screen.BustedGroup, screen.InsuranceLostGroup);

        // Order matters, as later children cover earlier ones: the shades come first and stay
        // behind the results and buttons. The shades and the results also lie outside the two
        // BannerRoom groups, so room made there for an ad banner does not move them.
        // TouchReceiver, screen and tooltip activator share the root object.
        return Flat.New("GameScreen", new TouchReceiver(), screen, screen.HintTooltip).Filling().With(
            screen.BetShade,
            screen.ActionShade,
            Flat.New("DecisionsRoom").Stretched(Flat.Bottom, 0, 1000).With(results),
            Flat.New("BottomRows", new BannerRoom(BannerPosition.Bottom)).Filling().With(
                Flat.New("Bets").Filling().With(buttons[Clear], buttons[Deal], autoDeal),
                commandBar,
                Sides(actions, stopAutoDeal, buttons[Hint].With(hintTooltip)),
                screen.WaitingForBetGroup),
            Flat.New("TopRows", new BannerRoom(BannerPosition.Top)).Filling().With(screen.TopBar.Object)).OnTable();
    }

    /// <summary>
    /// Split, Double and the yes to insurance cost the player more chips and go through
    /// OnCostlyClick, the others through OnClick. A new button needs its line here, or its taps do
    /// nothing.
    /// </summary>
    static void Bind(GameScreen screen)
    {
        screen.Buttons[Clear].OnClick(screen.OnClickClear);
        screen.Buttons[Deal].OnClick(screen.OnClickDeal);
        screen.Buttons[Hit].OnClick(screen.OnClickHit);
        screen.Buttons[Stand].OnClick(screen.OnClickStand);
        screen.Buttons[Split].OnCostlyClick(screen.OnClickSplit, expected: true);
        screen.Buttons[MainScreenButton.Double].OnCostlyClick(screen.OnClickDouble, expected: true);
        screen.Buttons[InsureYes].OnCostlyClick(() => screen.OnClickInsurance(true));
        screen.Buttons[InsureNo].OnClick(() => screen.OnClickInsurance(false));
        screen.Buttons[Hint].OnClick(screen.OnClickHint);
        screen.Buttons[MainScreenButton.ChipStack].OnClick(screen.OnClickChipStack);
        screen.AutoDealButton.OnClick(screen.OnClickAutoDeal);
        screen.StopAutoDealGroup.OnClick(screen.OnClickStopAutoDeal);
    }

    /// <summary>
    /// Places each button twice, for wide and for tall windows. InsureYes and InsureNo use the
    /// places of Hit and Stand, and in a wide window Hint shares the corner of Deal, so such pairs
    /// overlap if both are active. The insurance question hangs on InsureYes and comes and goes
    /// with it. In a tall window that button spans -422 to -8 from the middle; the question starts
    /// 112 further in and is 620 wide, so it runs from -310 to 310, centred over both answers.
    /// </summary>
    static Dictionary<MainScreenButton, SceneObject> Buttons(Style style) => new()
    {
        [Clear] = style.QuietButton("Clear", "Text/Table_Clear")
            .InWide(Flat.BottomLeft, 28, 34, 196, 104, 36).InTall(Flat.BottomLeft, 28, 30, 190, 124, 42),
        [Deal] = style.PrimaryButton("Deal", "Text/Table_Deal")
            .InWide(Flat.BottomRight, -28, 34, 196, 104, 46).InTall(Flat.Bottom, 0, 30, 432, 124, 54),
        [Hit] = Inner(style.QuietButton("Hit", "Text/Table_Hit"), side: -1),
        [Stand] = Inner(style.QuietButton("Stand", "Text/Table_Stand"), side: 1),
        [Split] = Outer(style.QuietButton("Split", "Text/Table_Split"), side: 1),
        [MainScreenButton.Double] = Outer(style.QuietButton("Double", "Text/Table_Double"), side: -1),
        [InsureYes] = Inner(style.QuietButton("InsureYes", "Text/Common_Yes"), side: -1).With(
            Controls.New("Question", style.Looks.Question, new() { Text = "Text/Table_Insurance" })
                .InWide(Flat.Left, -380, 0, 370, 84, 40).InTall(Flat.TopLeft, 112, 114, 620, 90, 50)),
        [InsureNo] = Inner(style.QuietButton("InsureNo", "Text/Common_No"), side: 1),
        [Hint] = style.IconButton("Hint", "hint").InWide(Flat.BottomRight, -28, 26, 84, 84).InTall(Flat.BottomRight, -28, 290, 104, 104),
        [MainScreenButton.ChipStack] = style.QuietButton("ChipStack", "Text/Table_ChangeBet")
            .InWide(Flat.Bottom, 0, 34, 360, 104, 36).InTall(Flat.Bottom, 0, 170, 432, 100, 40),
    };

    /// <summary>
    /// ChipStack belongs here and not with Clear and Deal, since it is shown in Game mode, when
    /// this bar is up. In Bet mode it would be below the window with the decisions.
    /// </summary>
    static SceneObject Actions(Dictionary<MainScreenButton, SceneObject> buttons) => Flat.New("Actions").Filling().With(
        buttons[MainScreenButton.Double],
        buttons[Hit],
        buttons[Stand],
        buttons[Split],
        buttons[InsureYes],
        buttons[InsureNo],
        buttons[MainScreenButton.ChipStack]);

    /// <summary>In a tall window hint and auto-deal stand at the sides, right above the other buttons.</summary>
    static SceneObject Sides(SceneObject actions, SceneObject stopAutoDeal, SceneObject hint)
    {
        // Above the row of Double and Split even while that is empty: who was reaching for the hint would split, for a second bet.
        hint.Add(new PortraitHintButtonContainer(actions) { ButtonThreshold = 0 });

        // What the hint says may cover the other one for a moment.
        return Flat.New("Sides").Filling().With(stopAutoDeal, hint);
    }

    /// <summary>Darkens the wood behind the buttons, but not the cards.</summary>
    internal static SceneObject Shade(Style style, string name, float inWide, float inTall) =>
        Controls.New(name, style.Looks.Shade, new() { Value = 0.5f })
            .InWide(Flat.Bottom, 0, 0, Standing.WholeWidth, inWide).InTall(Flat.Bottom, 0, 0, Standing.WholeWidth, inTall);

    /// <summary>
    /// The winnings become a child of the words, so they fade together with the title.
    /// </summary>
    static SceneObject Win(Style style, string name, string text, SceneObject winnings) =>
        Band(style, name, style.Looks.Banner, new() { Text = text, Detail = "" }, winnings.At(Flat.Bottom, 0, 12, 600, 42));

    /// <summary>
    /// No amount and the quieter look, for a push as well as for a loss.
    /// </summary>
    static SceneObject NoWin(Style style, string name, string text) => Band(style, name, style.Looks.QuietBanner, new() { Text = text });

    /// <summary>The place of the bands that tell how a round ended. Its parent has a fixed height, so that they keep off cards and chips.</summary>
    internal static SceneObject Results(ResultsTextOrientationTweaks heights) => Flat.New(
        "Results",
        heights,
        new LayoutElement { PreferredWidth = 1240, PreferredHeight = 124, TallWidth = TallBandWidth, TallHeight = 148 },
        new FitToContent { Width = Fit.Preferred, Height = Fit.Preferred });

    /// <summary>A hidden <see cref="Announcement"/>.</summary>
    internal static SceneObject Band(Style style, string name, ControlLook look, ControlFace face = default, params SceneObject[] more)
    {
        // The group goes on the words alone, and Announcement gets it apart from the band's skin,
        // so that the two can be faded separately.
        var (group, words) = (new CanvasGroup(), Controls.New("Words", look, face).Filling().With(more));
        words.Add(group);
        // A win is recognised by its look: only a band made with Looks.Banner is switched on, and
        // another look for a win would need a change here.
        var band = Controls.New(name, style.Looks.Band, new() { On = look == style.Looks.Banner }).Filling().With(words);
        band.Add(new Announcement(band.Get<ControlSkin>()!, group));
        // Hidden from the start; GameScreen brings it up through the Announcement and switches it
        // off again when the time is over.
        band.Active = false;
        return band;
    }

    /// <summary>
    /// Has no text of its own. ShowWinnings fills it before the banner appears.
    /// </summary>
    static SceneObject BlackjackWinnings(Style style) =>
        Flat.New("Winnings", new Label(new TextFormat(style.Number) { Size = style.Button.Size, Place = TextPlace.Middle }));

    /// <summary>The words with the amount, where the title says something else.</summary>
    static SceneObject YouWin(Style style, SceneObject amount)
    {
        // Needed for a blackjack, whose title names the hand and not the win. The label and the
        // amount stand 12 apart.
        var row = Flat.Row(12, style.Button.Label("Text/Table_YouWin", flow: TextFlow.Label), amount);
        row.Get<HorizontalLayout>()!.Alignment = Flat.Middle;
        return row;
    }

    /// <summary>Lets a button shine when it is the best one.</summary>
    static HintEffect Hinted(Style style, SceneObject button)
    {
        // The halo, the animator and the effect are added to the button that is passed in, so the
        // one in the dictionary changes too. Call this once for a button, or it gets a second set.
        var halo = button.Add(Controls.New(HintMotion.Halo, style.Looks.Halo).Filling());
        // Invisible until the effect plays, so an unhinted button looks plain.
        halo.Get<ControlSkin>()!.Alpha = 0;
        return button.Add(new HintEffect(button.Add(new Animator(HintMotion.Machine)), button.Get<ControlSkin>()!));
    }

    /// <summary>
    /// The two places next to the middle; side is -1 for left and 1 for right. In a wide window the
    /// right one covers 114 - 106 = 8 to 220, which leaves 16 between the pair.
    /// </summary>
    internal static SceneObject Inner(SceneObject button, int side) =>
        button.InWide(Flat.Bottom, 114 * side, 26, 212, 84, 34).InTall(Flat.Bottom, 215 * side, 30, 414, 124, 50);

    /// <summary>
    /// In a wide window it continues the row: 342 - 106 = 236 is 16 beyond the inner button's edge
    /// at 220. In a tall window it stands above the inner one, which ends at 30 + 124 = 154, again
    /// 16 below the 170 used here. Change both methods together to keep the gaps.
    /// </summary>
    internal static SceneObject Outer(SceneObject button, int side) =>
        button.InWide(Flat.Bottom, 342 * side, 26, 212, 84, 34).InTall(Flat.Bottom, 215 * side, 170, 414, 100, 40);
}
