namespace Engine;

public sealed partial class Style
{
    public Color Text { get; set; } = Color.Hex(0xF0F0F0);

    public Color QuietText { get; set; } = Color.Hex(0xB0B0B0);

    /// <summary>Text on the surface of the primary button.</summary>
    public Color TextOnAccent { get; set; } = Color.Hex(0x101010);

    public Color Accent { get; set; } = Color.Hex(0xE0C070);

    /// <summary>The background of controls and sheets.</summary>
    public Color Surface { get; set; } = Color.Hex(0x20242A);

    /// <summary>The colour of success, and of switches that are on.</summary>
    public Color Good { get; set; } = Color.Hex(0x2C8259);

    public Color Bad { get; set; } = Color.Hex(0xE0796F);

    /// <summary>Laid over the still of the table behind a sheet or popup.</summary>
    public Color Backdrop { get; set; } = Color.Black.Faded(0.38f);
}
