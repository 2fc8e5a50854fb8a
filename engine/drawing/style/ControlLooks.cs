namespace Engine;

/// <summary>One look for each kind of control. Each summary says which members of a <see cref="ControlFace"/> the look shows.</summary>
public sealed class ControlLooks(PlainControls plain)
{
    /// <summary>The button for the main action. Shows Text and, before it, Icon.</summary>
    public ControlLook PrimaryButton { get; set; } = plain.Accented;

    /// <summary>Any other button with a label.</summary>
    public ControlLook QuietButton { get; set; } = plain.Boxed;

    /// <summary>Shows Icon only.</summary>
    public ControlLook IconButton { get; set; } = plain.Boxed;

    /// <summary>Closes or leaves a sheet; shows Icon, a cross without one.</summary>
    public ControlLook CloseButton { get; set; } = plain.Boxed;

    /// <summary>A small button that explains its neighbour. Shows Icon, or an "i" without one.</summary>
    public ControlLook InfoButton { get; set; } = plain.Boxed;

    /// <summary>On or off; Value is where the knob stands on its way.</summary>
    public ControlLook Switch { get; set; } = plain.Filled;

    /// <summary>Filled to Value; Text stands above the knob while it is pressed. The area is as wide as the track.</summary>
    public ControlLook Slider { get; set; } = plain.Filled;

    /// <summary>The background of a group of rows, or of one pack in the shop; On frames it as chosen.</summary>
    public ControlLook Well { get; set; } = plain.Ground;

    /// <summary>
    /// Icon, Text, and at the far end Detail and Mark, or room for something else that is Value units wide. Its width is that from
    /// its start to the end of Text.
    /// </summary>
    public ControlLook Row { get; set; } = plain.Boxed;

    /// <summary>One of several to choose from, with a ring that holds a tick when On.</summary>
    public ControlLook Choice { get; set; } = plain.Boxed;

    /// <summary>
    /// Text as typed, or Detail as a hint while it is empty. On means that the entry is wrong; Detail then says why, below the field.
    /// </summary>
    public ControlLook TextField { get; set; } = plain.Boxed;

    /// <summary>The same for a longer text, which is broken into lines.</summary>
    public ControlLook TextArea { get; set; } = plain.Boxed;

    /// <summary>Shows the chosen entry; On while its list is open.</summary>
    public ControlLook DropDown { get; set; } = plain.Boxed;

    /// <summary>The background of an open drop-down's list.</summary>
    public ControlLook DropDownList { get; set; } = plain.Ground;

    public ControlLook DropDownEntry { get; set; } = plain.Boxed;

    /// <summary>A plain background for a group of things; glass when it is on the table.</summary>
    public ControlLook Panel { get; set; } = plain.Ground;

    /// <summary>The body of a screen that does not fill the window, and of a popup.</summary>
    public ControlLook Sheet { get; set; } = plain.Ground;

    /// <summary>A small sign that hangs on a frame: Text and Icon.</summary>
    public ControlLook Tag { get; set; } = plain.Boxed;

    public ControlLook PopularTag { get; set; } = plain.Boxed;

    public ControlLook OfferTag { get; set; } = plain.Boxed;

    /// <summary>The background of the balance: a chip, room for the number, and at the end the button named by Icon.</summary>
    public ControlLook Balance { get; set; } = plain.Boxed;

    /// <summary>A chip and the number in Text, without a background.</summary>
    public ControlLook Amount { get; set; } = plain.Bare;

    /// <summary>A struck-out price or amount.</summary>
    public ControlLook Struck { get; set; } = plain.Bare;

    /// <summary>A clock and the time in Text.</summary>
    public ControlLook Countdown { get; set; } = plain.Boxed;

    /// <summary>The level in Text at the start, the next in Detail at the end, and room between them for the progress.</summary>
    public ControlLook LevelBar { get; set; } = plain.Boxed;

    /// <summary>Filled to Value; On when complete.</summary>
    public ControlLook Progress { get; set; } = plain.Filled;

    /// <summary>The light over a progress bar while it grows, filled to the same Value.</summary>
    public ControlLook ProgressLight { get; set; } = plain.Nothing;

    /// <summary>Turns while something is awaited.</summary>
    public ControlLook WaitingRing { get; set; } = plain.Boxed;

    /// <summary>Icon, Text and the chips won in Detail.</summary>
    public ControlLook Toast { get; set; } = plain.Boxed;

    /// <summary>Detail above Text, with a point at Value of its upper edge; at the lower edge when On.</summary>
    public ControlLook Tooltip { get; set; } = plain.Boxed;

    /// <summary>The dot that marks something new.</summary>
    public ControlLook Dot { get; set; } = plain.Boxed;

    /// <summary>Lies across the cloth behind the words of a result; On for a win.</summary>
    public ControlLook Band { get; set; } = plain.Ground;

    /// <summary>The words of a result: Text and below it Detail.</summary>
    public ControlLook Banner { get; set; } = plain.Boxed;

    /// <summary>The same for a result that is no win.</summary>
    public ControlLook QuietBanner { get; set; } = plain.Boxed;

    /// <summary>A question over the rail, whose lines would run through bare words.</summary>
    public ControlLook Question { get; set; } = plain.Boxed;

    /// <summary>What to do next, over the cloth.</summary>
    public ControlLook Prompt { get; set; } = plain.Bare;

    /// <summary>A large, shining headline.</summary>
    public ControlLook Display { get; set; } = plain.Bare;

    /// <summary>The line below a title.</summary>
    public ControlLook Rule { get; set; } = plain.Line;

    /// <summary>Icon alone, in the colour of the accent; in that of quiet text when Disabled.</summary>
    public ControlLook Icon { get; set; } = plain.Bare;

    /// <summary>Fades the ends of a row that scrolls: First when nothing lies before it, Last when nothing follows.</summary>
    public ControlLook RowEnds { get; set; } = plain.Nothing;

    /// <summary>The same for a list on a sheet, at its upper and lower end.</summary>
    public ControlLook ListEnds { get; set; } = plain.Nothing;

    /// <summary>
    /// A soft dark band at the lower edge of the window, or at the upper one when On, so that controls read over anything. Value
    /// is its strength.
    /// </summary>
    public ControlLook Shade { get; set; } = plain.Nothing;

    /// <summary>Shines around a control, outside its edge, to point it out.</summary>
    public ControlLook Halo { get; set; } = plain.Nothing;

    /// <summary>A soft shadow behind words that have no background.</summary>
    public ControlLook Pool { get; set; } = plain.Nothing;
}
