using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Dresses every screen of the game: the card room's letters, colours and controls.</summary>
public static class Theme
{
    public static void Fill(Style style)
    {
        FillColors(style);
        FillLetters(style);
        FillControls(style);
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

    static void FillLetters(Style style)
    {
        var fonts = style.Fonts;
        fonts.Prefer("Montserrat_600SemiBold", "NotoSansJP_500Medium");
        var numbers = fonts.Face("Montserrat_600SemiBold");
        var strongNumbers = fonts.Face("Montserrat_700Bold");
        var serif = new FontFamily(fonts.Face("PlayfairDisplay_600SemiBold"))
        {
            Bold = fonts.Face("PlayfairDisplay_700Bold"),
            Italic = fonts.Face("PlayfairDisplay_500Medium_Italic"),
            Figures = numbers,
            BoldFigures = strongNumbers,
        };
        var strongSerif = serif with { Words = fonts.Face("PlayfairDisplay_700Bold"), Figures = strongNumbers };
        var sans = new FontFamily(numbers) { Bold = strongNumbers };

        style.Button = new(serif, 34, style.Text);
        style.Prompt = new(serif, 54, style.Text);
        style.Title = new(serif, 46, style.Text);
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
        var letters = new Lettering(style);
        var buttons = new Buttons(letters);
        var counters = new Counters(letters);
        var notes = new Notes(letters, counters);
        var switches = new Switches(letters, notes);
        var bars = new Bars(letters);
        var rows = new Rows(letters);
        var fields = new Fields(letters);
        var tags = new Tags(letters);
        var banners = new Banners(letters);
        var sheets = new Sheets(style);

        style.PrimaryButton = buttons.Primary;
        style.QuietButton = buttons.Quiet;
        style.IconButton = buttons.Icon;
        style.CloseButton = buttons.Close;
        style.ButtonWidth = buttons.Width;

        style.Switch = switches.Switch;
        style.Slider = switches.Slider;
        style.Tabs = switches.Tabs;
        style.Tab = switches.Tab;

        style.Well = rows.Well;
        style.ListRow = rows.ListRow;
        style.RowTextEnd = rows.ListRowTextEnd;
        style.Choice = rows.Choice;
        style.TextField = fields.Text;
        style.DropDown = fields.DropDown;
        style.DropDownList = rows.Menu;
        style.DropDownEntry = rows.MenuEntry;

        style.Panel = sheets.Panel;
        style.Sheet = sheets.Sheet;
        style.RowEnds = sheets.RowEnds;
        style.Shade = Sheets.Shade;
        style.Pool = Sheets.Pool;

        style.Tag = tags.Here;
        style.PopularTag = tags.Popular;
        style.OfferTag = tags.Offer;
        style.TagWidth = tags.Width;

        style.Counter = counters.Balance;
        style.Amount = counters.Amount;
        style.AmountWidth = counters.AmountWidth;
        style.Countdown = counters.Countdown;

        style.LevelBar = bars.Level;
        style.Progress = bars.Progress;
        style.WaitingRing = bars.Waiting;

        style.Toast = notes.Toast;
        style.WarningToast = notes.Warning;
        style.Tooltip = notes.Tooltip;
        style.TooltipWidth = notes.TooltipWidth;
        style.Dot = notes.Dot;
        style.Badge = notes.Badge;
        style.BadgeWidth = notes.BadgeWidth;

        style.Banner = banners.Result;
        style.PromptLine = banners.Prompt;
        style.DisplayLine = banners.Display;
        style.Rule = Icons.PaintRule;
        style.Icon = Icons.Paint;
    }

    static Color Plain(SKColor color) => new(color.Red, color.Green, color.Blue, color.Alpha);
}
