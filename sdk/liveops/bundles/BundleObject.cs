/*
 * Describes one node of a template's tree before anything is made from it. TemplateBuilder checks
 * it and walks Children, TemplateLooks chooses the look from Kind, and TemplateComponents and
 * TemplateOperations act on Components and OnClick.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>One object of a template, as it is written.</summary>
sealed class BundleObject
{
    [JsonProperty("kind")]
    public string Kind { get; set; } = "group";

    [JsonProperty("name")]
    public string? Name { get; set; }

    [JsonProperty("active")]
    public bool Active { get; set; } = true;

    [JsonProperty("text")]
    public string Text { get; set; } = "";

    [JsonProperty("role")]
    public string Role { get; set; } = "body";

    [JsonProperty("align")]
    public string Align { get; set; } = "middle";

    [JsonProperty("icon")]
    public string? Icon { get; set; }

    [JsonProperty("picture")]
    public string? Picture { get; set; }

    /// <summary>
    /// Width and Height of 0 count as not given, and the preferred size of the made object is used.
    /// </summary>
    [JsonProperty("width")]
    public float Width { get; set; }

    [JsonProperty("height")]
    public float Height { get; set; }

    /// <summary>
    /// Null takes the style's gap, while a written 0 asks for none.
    /// </summary>
    [JsonProperty("gap")]
    public float? Gap { get; set; }

    /// <summary>With an anchor it stands outside its parent's row or column, this far right and up.</summary>
    [JsonProperty("anchor")]
    public string? Anchor { get; set; }

    [JsonProperty("x")]
    public float X { get; set; }

    [JsonProperty("y")]
    public float Y { get; set; }

    [JsonProperty("on_click")]
    public string? OnClick { get; set; }

    [JsonProperty("components")]
    public BundleComponent?[] Components { get; set; } = [];

    [JsonProperty("children")]
    public BundleObject?[] Children { get; set; } = [];
}
