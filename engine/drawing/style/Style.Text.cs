namespace Engine;

public sealed partial class Style
{
    /// <summary>Labels on buttons.</summary>
    public TextRole Button { get; set; }

    /// <summary>The name of a sheet.</summary>
    public TextRole Title { get; set; }

    /// <summary>The name of a popup.</summary>
    public TextRole PopupTitle { get; set; }

    /// <summary>The name of a group on a sheet.</summary>
    public TextRole Heading { get; set; }

    public TextRole Body { get; set; }

    /// <summary>Secondary text: values and explanations.</summary>
    public TextRole Quiet { get; set; }

    /// <summary>The smallest letters that may be used.</summary>
    public TextRole Small { get; set; }

    public TextRole Number { get; set; }

    /// <summary>The numbers of the level bar.</summary>
    public TextRole Level { get; set; }

    /// <summary>The large headline of a screen that celebrates something.</summary>
    public TextRole Display { get; set; }
}
