using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>One painter for each kind of control.</summary>
public sealed partial class Style
{
    /// <summary>The one thing to do next. Shows Text and, before it, Icon.</summary>
    public ControlPainter PrimaryButton { get; set; }

    /// <summary>Any other button with a label.</summary>
    public ControlPainter QuietButton { get; set; }

    /// <summary>Shows Icon only.</summary>
    public ControlPainter IconButton { get; set; }

    /// <summary>Closes or leaves a sheet; shows Icon, a cross without one.</summary>
    public ControlPainter CloseButton { get; set; }

    /// <summary>On or off; Value is where the knob stands on its way.</summary>
    public ControlPainter Switch { get; set; }

    /// <summary>Filled to Value; Text stands above the knob while it is pressed. The area is as wide as the track.</summary>
    public ControlPainter Slider { get; set; }

    /// <summary>The ground below a row of tabs.</summary>
    public ControlPainter Tabs { get; set; }

    public ControlPainter Tab { get; set; }

    /// <summary>The ground below a group of rows, or of one pack in the shop; On frames it as chosen.</summary>
    public ControlPainter Well { get; set; }

    /// <summary>Icon, Text, and at the far end Detail and Mark. Stands in a <see cref="Well"/>.</summary>
    public ControlPainter ListRow { get; set; }

    /// <summary>One of several to choose from, with a ring that holds a tick when On.</summary>
    public ControlPainter Choice { get; set; }

    /// <summary>
    /// Text as typed; while it is empty, Icon-less Detail as a hint. Focused shows the caret. On means that the entry is wrong,
    /// and Detail then says why, below the field.
    /// </summary>
    public ControlPainter TextField { get; set; }

    /// <summary>Shows the chosen entry; On while its list is open.</summary>
    public ControlPainter DropDown { get; set; }

    /// <summary>The ground below the entries of an open drop-down.</summary>
    public ControlPainter DropDownList { get; set; }

    public ControlPainter DropDownEntry { get; set; }

    /// <summary>A quiet ground for a group of things, glass on the table.</summary>
    public ControlPainter Panel { get; set; }

    /// <summary>The body of a screen that does not fill the window, and of a popup.</summary>
    public ControlPainter Sheet { get; set; }

    /// <summary>A small sign that hangs on a frame: Text and Icon.</summary>
    public ControlPainter Tag { get; set; }

    public ControlPainter PopularTag { get; set; }

    public ControlPainter OfferTag { get; set; }

    /// <summary>The balance: a chip and Text, and at the end the button named by Icon.</summary>
    public ControlPainter Counter { get; set; }

    /// <summary>A chip and the number in Text, without a ground.</summary>
    public ControlPainter Amount { get; set; }

    /// <summary>A clock and the time in Text.</summary>
    public ControlPainter Countdown { get; set; }

    /// <summary>The level in Text, the next in Detail and the way between them in Value.</summary>
    public ControlPainter LevelBar { get; set; }

    /// <summary>Filled to Value; On when complete.</summary>
    public ControlPainter Progress { get; set; }

    /// <summary>Turned by Value.</summary>
    public ControlPainter WaitingRing { get; set; }

    /// <summary>Icon, Text and the chips won in Detail.</summary>
    public ControlPainter Toast { get; set; }

    /// <summary>The same for bad news.</summary>
    public ControlPainter WarningToast { get; set; }

    /// <summary>Detail above Text, with a point at Value of its upper edge; at the lower edge when On.</summary>
    public ControlPainter Tooltip { get; set; }

    /// <summary>Something new waits here.</summary>
    public ControlPainter Dot { get; set; }

    /// <summary>How many new things wait here.</summary>
    public ControlPainter Badge { get; set; }

    /// <summary>A result across the cloth: Text and below it Detail.</summary>
    public ControlPainter Banner { get; set; }

    /// <summary>What to do next, over the cloth.</summary>
    public ControlPainter PromptLine { get; set; }

    /// <summary>The one large line of a moment, shining.</summary>
    public ControlPainter DisplayLine { get; set; }

    /// <summary>The line below a title.</summary>
    public ControlPainter Rule { get; set; }

    /// <summary>Icon alone, in the colour of the accent; in that of quiet text when Disabled.</summary>
    public ControlPainter Icon { get; set; }

    /// <summary>Fades the ends of a row that scrolls: First when nothing lies before it, Last when nothing follows.</summary>
    public ControlPainter RowEnds { get; set; }

    /// <summary>
    /// A soft dark band at the lower edge of the window, or at the upper one when On, so that controls read over anything. Value
    /// is its strength.
    /// </summary>
    public ControlPainter Shade { get; set; }

    /// <summary>A soft dark pool behind words that stand without a ground.</summary>
    public ControlPainter Pool { get; set; }

    /// <summary>For buttons with a label of their own width.</summary>
    public ControlWidth ButtonWidth { get; set; }

    public ControlWidth TagWidth { get; set; }

    public ControlWidth BadgeWidth { get; set; }

    public ControlWidth AmountWidth { get; set; }

    public ControlWidth TooltipWidth { get; set; }

    /// <summary>From the start of a row to the end of its Text, where a small button may follow.</summary>
    public ControlWidth RowTextEnd { get; set; }

    [MemberNotNull(nameof(PrimaryButton), nameof(QuietButton), nameof(IconButton), nameof(CloseButton), nameof(Switch), nameof(Slider))]
    [MemberNotNull(nameof(Tabs), nameof(Tab), nameof(Well), nameof(ListRow), nameof(Choice), nameof(TextField), nameof(DropDown))]
    [MemberNotNull(nameof(DropDownList), nameof(DropDownEntry), nameof(Panel), nameof(Sheet), nameof(Tag), nameof(PopularTag))]
    [MemberNotNull(nameof(OfferTag), nameof(Counter), nameof(Amount), nameof(Countdown), nameof(LevelBar), nameof(Progress))]
    [MemberNotNull(nameof(WaitingRing), nameof(Toast), nameof(WarningToast), nameof(Tooltip), nameof(Dot), nameof(Badge))]
    [MemberNotNull(nameof(Banner), nameof(PromptLine), nameof(DisplayLine), nameof(Rule), nameof(Icon), nameof(RowEnds))]
    [MemberNotNull(nameof(Shade), nameof(Pool))]
    [MemberNotNull(nameof(ButtonWidth), nameof(TagWidth), nameof(BadgeWidth), nameof(AmountWidth), nameof(TooltipWidth), nameof(RowTextEnd))]
    void UsePlainControls()
    {
        var plain = new PlainControls(this);
        PrimaryButton = plain.Accented;
        QuietButton = IconButton = CloseButton = Tab = ListRow = Choice = TextField = DropDown = DropDownEntry = plain.Boxed;
        Tag = PopularTag = OfferTag = Counter = Countdown = Toast = WarningToast = Tooltip = Badge = Dot = Banner = plain.Boxed;
        Panel = Sheet = Tabs = Well = DropDownList = plain.Ground;
        Amount = PromptLine = DisplayLine = Icon = plain.Bare;
        Switch = Slider = LevelBar = Progress = WaitingRing = plain.Filled;
        Rule = plain.Line;
        RowEnds = Shade = Pool = plain.Nothing;
        ButtonWidth = TagWidth = BadgeWidth = AmountWidth = TooltipWidth = RowTextEnd = plain.Width;
    }
}
