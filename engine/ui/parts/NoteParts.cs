namespace Engine;

/// <summary>Builds the elements that only show something, such as icons, tags, counters and toasts.</summary>
public static class NoteParts
{
    public static SceneObject Icon(this Style style, string icon, float size = 30) =>
        Controls.New("Icon", style.Looks.Icon, new() { Icon = icon }).Sized(size, size);

    public static SceneObject Rule(this Style style) => Controls.New("Rule", style.Looks.Rule).Sized(0, 12);

    /// <summary>A small label, such as "You are here" or "Best value".</summary>
    public static SceneObject Tag(this Style style, string text, string? icon = null) =>
        Controls.New("Tag", style.Looks.Tag, new() { Text = text, Icon = icon }).Sized(0, style.TagHeight);

    public static SceneObject PopularTag(this Style style, string text, string? icon = null) =>
        Controls.New("Tag", style.Looks.PopularTag, new() { Text = text, Icon = icon }).Sized(0, style.TagHeight);

    public static SceneObject OfferTag(this Style style, string text, string? icon = null) =>
        Controls.New("Tag", style.Looks.OfferTag, new() { Text = text, Icon = icon }).Sized(0, style.TagHeight);

    /// <summary>A number of chips.</summary>
    public static SceneObject Amount(this Style style, string name, string number, float height = 42) =>
        Controls.New(name, style.Looks.Amount, new() { Text = number }).Sized(0, height);

    public static SceneObject Countdown(this Style style, string name) =>
        Controls.New(name, style.Looks.Countdown).Sized(166, style.CountdownHeight);

    public static SceneObject Progress(this Style style, string name) => Controls.New(name, style.Looks.Progress).Sized(0, style.ProgressHeight);

    /// <summary>Turns for as long as it is shown.</summary>
    public static SceneObject WaitingRing(this Style style) =>
        Controls.New("Waiting", style.Looks.WaitingRing, behaviour: new Turning()).Sized(style.WaitingRingSize, style.WaitingRingSize);

    /// <summary>A message that comes and goes by itself, with the chips that it brings.</summary>
    public static SceneObject Toast(this Style style, string name, string icon, string text, string? chips = null) =>
        Controls.New(name, style.Looks.Toast, new() { Icon = icon, Text = text, Detail = chips }).Sized(style.ToastWidth, style.ToastHeight);
}
