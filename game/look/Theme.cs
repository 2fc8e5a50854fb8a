/*
 * Sets up a Style in four steps: colours, text styles, control painters and the kit. The painters
 * are small objects, most of them sharing one Lettering, and their methods are stored in
 * style.Looks as delegates to be called when a control is drawn. A look can also carry a measuring
 * method and settings such as Reach and Glass. Some looks are copies of others, so the order of
 * the assignments counts.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Fills the style with the game's fonts, colours and controls.</summary>
public static class Theme
{
    /// <summary>How far the shadow of an ordinary control goes.</summary>
    const float Glow = 32;

    public static void Fill(Style style)
    {
        FillColors(style);
        FillLetters(style);
        FillControls(style);
        // Made last, so that the kit is handed a style that is already filled.
        style.Kit = new MovingControls(style);
    }

    static void FillColors(Style style)
    {
        style.Text = Plain(Palette.Ivory);
        style.QuietText = Plain(Palette.Quiet);
        style.TextOnAccent = Plain(Palette.OnGold);
        style.Accent = Plain(Palette.LightGold);
        style.Surface = Color.Hex(0x131B18);
        style.Good = Color.Hex(0x3F9C6E);
        style.Bad = Plain(Palette.Warning);
    }

    /// <summary>
    /// FillColors has to run first, because the text styles take style.Text and style.QuietText as
    /// they stand at this moment.
    /// </summary>
    static void FillLetters(Style style)
    {
        var fonts = style.Fonts;
        fonts.Prefer("Montserrat_600SemiBold", "NotoSansJP_500Medium");
        var numbers = fonts.Face("Montserrat_600SemiBold");
        var strongNumbers = fonts.Face("Montserrat_700Bold");
        // Words are set in the serif, but figures come from the face that style.Number uses, so
        // digits look the same in titles, buttons and plain numbers.
        var serif = new FontFamily(fonts.Face("PlayfairDisplay_600SemiBold"))
        {
            Bold = fonts.Face("PlayfairDisplay_700Bold"),
            Italic = fonts.Face("PlayfairDisplay_500Medium_Italic"),
            Figures = numbers,
            BoldFigures = strongNumbers,
        };
        // The copy keeps the bold and italic faces of serif. Its regular words and figures become
        // the bold ones, so Heading and Display are heavy without asking for bold.
        var strongSerif = serif with { Words = fonts.Face("PlayfairDisplay_700Bold"), Figures = strongNumbers };
        var sans = new FontFamily(numbers) { Bold = strongNumbers };

        style.Button = new(serif, 34, style.Text);
        style.Title = new(serif, 46, style.Text);
        style.PopupTitle = new(serif, 40, style.Text);
        style.Heading = new(strongSerif, 30, style.Text);
        style.Body = new(serif, 26, style.Text);
        style.Quiet = new(serif, 25, style.QuietText);
        style.Small = new(serif, 21, style.QuietText);
        style.Number = new(sans, 27, style.Text);
        style.Level = new(new(strongNumbers), 19, style.Text);
        style.Display = new(strongSerif, 76, style.Text);
    }

    static void FillControls(Style style)
    {
        // The order follows what the constructors take: Counters goes into Notes, and Notes into
        // Switches for the slider's bubble.
        var letters = new Lettering(style);
        var buttons = new Buttons(letters);
        var counters = new Counters(letters);
        var notes = new Notes(letters, counters);
        var switches = new Switches(notes);
        var bars = new Bars(letters);
        var rows = new Rows(letters);
        var fields = new Fields(letters);
        var tags = new Tags(letters);
        var banners = new Banners(letters);
        var sheets = new Sheets(style);

        var looks = style.Looks;
        looks.PrimaryButton = new(buttons.Primary, buttons.Width) { Reach = 40 };
        // Glow fits the shadow of Surfaces.Glass: it falls 5 and has a blur of 9, and a blur has
        // all but faded after three times its value, so 5 + 27 = 32. Whoever changes that shadow
        // has to change Glow too.
        looks.QuietButton = new(buttons.Quiet, buttons.Width) { Reach = Glow, Glass = true };
        looks.IconButton = new(buttons.Icon) { Reach = Glow, Glass = true };
        looks.CloseButton = new(buttons.Close);
        looks.InfoButton = new(buttons.Info);
        looks.Halo = new(Buttons.Halo) { Reach = 48 };

        looks.Switch = new(switches.Switch);
        // The halo of a pressed knob ends 30 from its middle, but the bubble is placed 34 above
        // the middle of the track and needs room beyond that.
        looks.Slider = new(switches.Slider) { Reach = 76 };

        looks.Well = new(rows.Well);
        looks.Row = new(rows.Row, rows.TextEnd);
        looks.Choice = new(rows.Choice);
        looks.TextField = new(fields.Text) { Reach = 40 };
        looks.TextArea = new(fields.Area) { Reach = 40 };
        looks.DropDown = new(fields.DropDown) { Reach = Glow };
        looks.DropDownList = new(rows.Menu) { Reach = 80 };
        looks.DropDownEntry = new(rows.MenuEntry);

        looks.Panel = new(sheets.Panel) { Reach = Glow, Glass = true };
        looks.Sheet = new(sheets.Sheet) { Reach = 100 };
        looks.RowEnds = new(sheets.RowEnds);
        looks.ListEnds = new(Sheets.ListEnds);
        looks.Shade = new(Sheets.Shade) { EvenAcross = true };
        looks.Pool = new(Sheets.Pool);

        // The tag's shadow falls 3 and has a blur of 5, so it ends about 3 + 15 = 18 away.
        looks.Tag = new(tags.Here, tags.Width) { Reach = 18 };
        // Tag must be set before this. The copies keep its measuring method and Reach and change
        // only the painter.
        looks.PopularTag = looks.Tag with { Paint = tags.Popular };
        looks.OfferTag = looks.Tag with { Paint = tags.Offer };

        looks.Balance = new(counters.Balance) { Reach = Glow, Glass = true };
        looks.Amount = new(counters.Amount, counters.AmountWidth);
        looks.Struck = new ShopArt(style).Struck;
        looks.Countdown = new(counters.Countdown);

        looks.LevelBar = new(bars.Level) { Reach = Glow, Glass = true };
        looks.Progress = new(bars.Progress);
        looks.ProgressLight = new(bars.ProgressLight) { Reach = 20 };
        looks.WaitingRing = new(bars.Waiting);

        looks.Toast = new(notes.Toast) { Reach = 60 };
        looks.Tooltip = new(notes.Tooltip, notes.TooltipWidth) { Reach = Glow };
        looks.Dot = new(notes.Dot);

        looks.Band = new(Banners.Band) { Reach = 1, Glass = true, SideFade = 0.3f };
        looks.Banner = new(banners.Result);
        looks.QuietBanner = new(banners.QuietResult);
        // Takes Reach, Glass and SideFade from Band, which therefore has to be set above.
        looks.Question = looks.Band with { Paint = banners.Question };
        looks.Prompt = new(banners.Prompt);
        looks.Display = new(banners.Display) { Reach = 40 };
        looks.Rule = new(Icons.PaintRule);
        looks.Icon = new(Icons.Paint);
    }

    /// <summary>
    /// Alpha is carried over too, so a translucent palette colour stays translucent.
    /// </summary>
    static Color Plain(SKColor color) => new(color.Red, color.Green, color.Blue, color.Alpha);
}
