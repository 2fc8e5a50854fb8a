/*
 * Lays out the controls around the table as a tree of named objects: shades, result banners,
 * betting buttons, actions, a prompt and the top bar. Buttons and banners get one placement for
 * wide windows and another for tall ones. Some buttons share a place, such as Split with
 * ChipStack, so whoever shows them must keep just one of them active. Parts are looked up by name,
 * as DisplayShow does, so a new name must be changed there too.
 */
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

    /// <summary>
    /// The shades have this fixed width around the middle, so they reach both sides of a window up
    /// to 4000 units wide.
    /// </summary>
    const float WidestWindow = 4000;

    public static SceneObject Build(Style style)
    {
        // ActionShade is just high enough for the controls on it: in a tall window the hint button
        // ends at 290 + 104 = 394, below 400, and in a wide one the buttons end at 26 + 84 = 110,
        // below 160.
        var screen = Flat.New("GameScreen", new TouchReceiver(), new GameScreen { AndroidBackClosesScreen = false }, new HintTooltipActivator()).Filling().With(
            Shade(style, "BetShade", inWide: 360, inTall: 500),
            Shade(style, "ActionShade", inWide: 160, inTall: 400),
            Results(style),
            Bets(style),
            Actions(style),
            Controls.New("WaitingForBet", style.Looks.Prompt, new() { Text = "Text/Table_PlaceYourBet" })
                .InWide(Flat.Bottom, 0, 252, 900, 100).InTall(Flat.Bottom, 0, 430, 844, 100),
            TopBarTemplate.Build(style));
        return screen.OnTable();
    }

    /// <summary>
    /// AutoDeal and StopAutoDeal lie on the same spot, so only one of them may be active at a time.
    /// </summary>
    static SceneObject Bets(Style style) => Flat.New("Bets").Filling().With(
        style.QuietButton("Clear", "Text/Table_Clear").InWide(Flat.BottomLeft, 28, 34, 196, 104, 36).InTall(Flat.BottomLeft, 28, 30, 190, 124, 42),
        style.PrimaryButton("Deal", "Text/Table_Deal").InWide(Flat.BottomRight, -28, 34, 196, 104, 46).InTall(Flat.Bottom, 0, 30, 432, 124, 54),
        BesideDeal(style.QuietButton("AutoDeal", "Text/Table_Auto", "auto")),
        BesideDeal(style.QuietButton("StopAutoDeal", "Text/Table_StopAuto", "pause")));

    /// <summary>
    /// The insurance question hangs below InsureYes in the tree, so it comes and goes with that
    /// button and is placed relative to it.
    /// </summary>
    static SceneObject Actions(Style style) => Flat.New("Actions").Filling().With(
        Outer(style.QuietButton("Double", "Text/Table_Double"), side: -1),
        Inner(style.PrimaryButton("Hit", "Text/Table_Hit"), side: -1),
        Inner(style.QuietButton("Stand", "Text/Table_Stand"), side: 1),
        Outer(style.QuietButton("Split", "Text/Table_Split"), side: 1),
        Outer(style.QuietButton("ChipStack", "Text/Table_ChangeBet"), side: 1),
        Inner(style.PrimaryButton("InsureYes", "Text/Common_Yes"), side: -1)
            .With(Controls.New("Question", style.Looks.Prompt, new() { Text = "Text/Table_Insurance" })
                .InWide(Flat.Left, -316, 0, 300, 100).InTall(Flat.TopLeft, 0, 110, 844, 100)),
        Inner(style.QuietButton("InsureNo", "Text/Common_No"), side: 1),
        style.IconButton("Hint", "hint").InWide(Flat.BottomRight, -28, 26, 84, 84).InTall(Flat.BottomRight, -28, 290, 104, 104)
            .WideFrom(RoomForWideRows));

    /// <summary>Darkens the wood below the buttons, and leaves the cards alone.</summary>
    static SceneObject Shade(Style style, string name, float inWide, float inTall) => Controls.New(name, style.Looks.Shade, new() { Value = 0.5f })
        .InWide(Flat.Bottom, 0, 0, WidestWindow, inWide).InTall(Flat.Bottom, 0, 0, WidestWindow, inTall);

    static SceneObject Results(Style style) => Flat.New("Results").Filling().With(
        Result(style, "Won", "Text/Table_YouWin", wins: true),
        Result(style, "Blackjack", "Text/Table_Blackjack", wins: true),
        Result(style, "Push", "Text/Table_Push"),
        Result(style, "Lost", "Text/Table_DealerWins"),
        Result(style, "Busted", "Text/Table_Bust"),
        Result(style, "InsuranceLost", "Text/Table_InsuranceLost"));

    /// <summary>
    /// A banner starts hidden and waits to be switched on by name. A winning one also gets an empty
    /// detail instead of none, and an amount named "Winnings" below it. Two banners carry that
    /// name, so look for it within the banner, not from the screen.
    /// </summary>
    static SceneObject Result(Style style, string name, string text, bool wins = false)
    {
        var band = Controls.New(name, style.Looks.Banner, new() { Text = text, Detail = wins ? "" : null })
            .InWide(Flat.Top, 0, -317, 1240, 148).InTall(Flat.Top, 0, -531, 900, 148);
        band.Active = false;
        return wins ? band.With(style.Amount("Winnings", "").At(Flat.Bottom, 0, 18, 400, 42)) : band;
    }

    /// <summary>
    /// The side is -1 for left and 1 for right. In a wide window the button covers 8 to 220 from
    /// the middle, which leaves a gap of 16 between the two.
    /// </summary>
    static SceneObject Inner(SceneObject button, int side) =>
        button.InWide(Flat.Bottom, 114 * side, 26, 212, 84, 34).InTall(Flat.Bottom, 215 * side, 30, 414, 124, 50);

    /// <summary>
    /// In a wide window it continues the row: 342 - 106 = 236, again 16 past the inner button. In a
    /// tall one it moves above the inner button, whose top is at 30 + 124 = 154, and starts at 170.
    /// </summary>
    static SceneObject Outer(SceneObject button, int side) =>
        button.InWide(Flat.Bottom, 342 * side, 26, 212, 84, 34).InTall(Flat.Bottom, 215 * side, 170, 414, 100, 40);

    /// <summary>
    /// Above Deal in a wide window, where Deal ends at 34 + 104 = 138 and this starts at 150. In a
    /// tall one it stands in the corner at the height of Deal.
    /// </summary>
    static SceneObject BesideDeal(SceneObject button) =>
        button.InWide(Flat.BottomRight, -28, 150, 196, 60, 26).InTall(Flat.BottomRight, -28, 30, 190, 124, 38);
}
