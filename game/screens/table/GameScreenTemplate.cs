using Engine;

namespace Blackjack;

/// <summary>
/// The display around the table. The actions have four fixed places, so that a second quick press on one never lands on
/// another: what is not allowed leaves its place empty.
/// </summary>
public static class GameScreenTemplate
{
    /// <summary>In narrower windows the ends of a wide row have no room, and stand where they do in a tall window.</summary>
    public const float RoomForWideRows = 5 / 4f;

    const float WidestWindow = 4000;

    public static SceneObject Build(Style style)
    {
        var actions = Actions(style);
        var screen = Flat.New("GameScreen", new TouchReceiver(), new GameScreen { AndroidBackClosesScreen = false }).Filling().With(
            Shade(style, "BetShade", inWide: 360, inTall: 500),
            Shade(style, "ActionShade", inWide: 160, inTall: 400),
            Results(style),
            Bets(style),
            actions,
            Flat.New("Sides").Filling().With(Sides(style, actions)),
            Controls.New("WaitingForBet", style.Looks.Prompt, new() { Text = "Text/Table_PlaceYourBet" })
                .InWide(Flat.Bottom, 0, 252, 900, 100).InTall(Flat.Bottom, 0, 430, 844, 100),
            TopBarTemplate.Build(style));
        screen.Add(new HintTooltipActivator(screen.Find("HintTooltip")!));
        return screen.OnTable();
    }

    static SceneObject Bets(Style style) => Flat.New("Bets").Filling().With(
        style.QuietButton("Clear", "Text/Table_Clear").InWide(Flat.BottomLeft, 28, 34, 196, 104, 36).InTall(Flat.BottomLeft, 28, 30, 190, 124, 42),
        style.PrimaryButton("Deal", "Text/Table_Deal").InWide(Flat.BottomRight, -28, 34, 196, 104, 46).InTall(Flat.Bottom, 0, 30, 432, 124, 54),
        style.QuietButton("AutoDeal", "Text/Table_Auto", "auto")
            .InWide(Flat.BottomRight, -28, 150, 196, 60, 26).InTall(Flat.BottomRight, -28, 30, 190, 124, 38));

    /// <summary>In a tall window hint and auto-deal stand at the sides, right above the other buttons.</summary>
    static SceneObject[] Sides(Style style, SceneObject actions)
    {
        var hint = style.IconButton("Hint", "hint").InWide(Flat.BottomRight, -28, 26, 84, 84).InTall(Flat.BottomRight, -28, 290, 104, 104);
        hint.With(Controls.New("HintTooltip", style.Looks.Tooltip, new() { Text = "Text/Table_HintTooltip", Value = 0.89f, On = true })
            .At(Flat.TopRight, 0, 76, 420, 60));
        var stop = style.QuietButton("StopAutoDeal", "Text/Table_StopAuto", "pause")
            .InWide(Flat.BottomRight, -28, 150, 196, 60, 26).InTall(Flat.BottomLeft, 28, 290, 190, 104, 38);
        foreach (var side in new[] { hint, stop })
        {
            side.WideFrom(RoomForWideRows);
            side.Add(new PortraitHintButtonContainer(actions));
        }

        // What the hint says may cover the other one for a moment.
        return [stop, hint];
    }

    static SceneObject Actions(Style style) => Flat.New("Actions").Filling().With(
        Outer(Hinted(style, style.QuietButton("Double", "Text/Table_Double")), side: -1),
        Inner(Hinted(style, style.PrimaryButton("Hit", "Text/Table_Hit")), side: -1),
        Inner(Hinted(style, style.QuietButton("Stand", "Text/Table_Stand")), side: 1),
        Outer(Hinted(style, style.QuietButton("Split", "Text/Table_Split")), side: 1),
        Outer(style.QuietButton("ChipStack", "Text/Table_ChangeBet"), side: 1),
        Inner(style.PrimaryButton("InsureYes", "Text/Common_Yes"), side: -1)
            .With(Controls.New("Question", style.Looks.Prompt, new() { Text = "Text/Table_Insurance" })
                .InWide(Flat.Left, -316, 0, 300, 100).InTall(Flat.TopLeft, 0, 110, 844, 100)),
        Inner(Hinted(style, style.QuietButton("InsureNo", "Text/Common_No")), side: 1));

    /// <summary>Darkens the wood below the buttons, and leaves the cards alone.</summary>
    static SceneObject Shade(Style style, string name, float inWide, float inTall) => Controls.New(name, style.Looks.Shade, new() { Value = 0.5f })
        .InWide(Flat.Bottom, 0, 0, WidestWindow, inWide).InTall(Flat.Bottom, 0, 0, WidestWindow, inTall);

    static SceneObject Results(Style style) => Flat.New("Results").Filling().With(
        Result(style, "Won", "Text/Table_YouWin", style.Amount("Winnings", "")),
        Result(style, "Blackjack", "Text/Table_Blackjack", YouWin(style)),
        Result(style, "Push", "Text/Table_Push"),
        Result(style, "Lost", "Text/Table_DealerWins"),
        Result(style, "Busted", "Text/Table_Bust"),
        Result(style, "InsuranceLost", "Text/Table_InsuranceLost"));

    static SceneObject Result(Style style, string name, string text, SceneObject? winnings = null)
    {
        var band = Controls.New(name, style.Looks.Banner, new() { Text = text, Detail = winnings == null ? null : "" })
            .InWide(Flat.Top, 0, -317, 1240, 148).InTall(Flat.Top, 0, -531, 900, 148);
        band.Active = false;
        return winnings == null ? band : band.With(winnings.At(Flat.Bottom, 0, 18, 600, 42));
    }

    /// <summary>The words with the amount, where the title says something else.</summary>
    static SceneObject YouWin(Style style)
    {
        var amount = new TextFormat(style.Number) { Size = style.Button.Size, Place = TextPlace.Middle };
        var row = Flat.Row(12, style.Button.Label("Text/Table_YouWin", flow: TextFlow.Label), Flat.New("Winnings", new Label(amount)));
        row.Get<HorizontalLayout>()!.Alignment = Flat.Middle;
        return row;
    }

    /// <summary>A button that can shine when it is the best one.</summary>
    static SceneObject Hinted(Style style, SceneObject button)
    {
        var animator = button.Add(new Animator(HintMotion.Machine));
        button.Add(new HintEffect(animator));
        var halo = Controls.New(HintMotion.Halo, style.Looks.Halo).Filling();
        halo.Get<ControlSkin>()!.Alpha = 0;
        return button.With(halo);
    }

    static SceneObject Inner(SceneObject button, int side) =>
        button.InWide(Flat.Bottom, 114 * side, 26, 212, 84, 34).InTall(Flat.Bottom, 215 * side, 30, 414, 124, 50);

    static SceneObject Outer(SceneObject button, int side) =>
        button.InWide(Flat.Bottom, 342 * side, 26, 212, 84, 34).InTall(Flat.Bottom, 215 * side, 170, 414, 100, 40);
}
