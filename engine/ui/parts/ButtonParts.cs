namespace Engine;

/// <summary>Builds buttons. One that is passed in moves only if it is of the kind that the style's kit makes.</summary>
public static class ButtonParts
{
    /// <summary>A button of any look.</summary>
    public static SceneObject Pressable(this Style style, string name, ControlLook look, ControlFace face = default, Button? button = null) =>
        style.Kit.Animate(Controls.New(name, look, face, button ?? style.Kit.NewButton()));

    /// <summary>The button for the main action; a screen has only one.</summary>
    public static SceneObject PrimaryButton(this Style style, string name, string text, string? icon = null, Button? button = null) =>
        style.Pressable(name, style.Looks.PrimaryButton, new() { Text = text, Icon = icon }, button).Sized(0, style.ButtonHeight);

    public static SceneObject QuietButton(this Style style, string name, string text, string? icon = null, Button? button = null) =>
        style.Pressable(name, style.Looks.QuietButton, new() { Text = text, Icon = icon }, button).Sized(0, style.ButtonHeight);

    public static SceneObject IconButton(this Style style, string name, string? icon, Button? button = null) =>
        style.Pressable(name, style.Looks.IconButton, new() { Icon = icon }, button).Sized(style.IconButtonSize, style.IconButtonSize);

    /// <summary>Closes a sheet, or leads back with another icon than the cross.</summary>
    public static SceneObject CloseButton(this Style style, string name = "Close", string? icon = null, Button? button = null) =>
        style.Pressable(name, style.Looks.CloseButton, new() { Icon = icon }, button).Sized(style.IconButtonSize, style.IconButtonSize);

    /// <summary>A small button that explains its neighbour.</summary>
    public static SceneObject InfoButton(this Style style, string name, Button? button = null) =>
        style.Pressable(name, style.Looks.InfoButton, button: button).Sized(style.SmallestTouch, style.SmallestTouch);

    /// <summary>Says what a click on the button does, and gives the button back.</summary>
    public static SceneObject OnClick(this SceneObject button, Action handler)
    {
        button.Get<Button>()!.Clicked += handler;
        return button;
    }

    /// <summary>The same for a button that spends an attempt or raises the bet: a hand that goes on tapping needs time to read it.</summary>
    /// <param name="expected">No other decision comes at its place, so a hand that began to tap there before it came is waiting for it.</param>
    public static SceneObject OnCostlyClick(this SceneObject button, Action handler, bool expected = false)
    {
        (button.Get<Button>()!.IsCostly, button.Get<Button>()!.IsExpected) = (true, expected);
        return button.OnClick(handler);
    }

    /// <summary>The same for a real price: it waits until a hand that goes on tapping has paused.</summary>
    public static SceneObject OnPriceClick(this SceneObject button, Action handler)
    {
        button.Get<Button>()!.IsPrice = true;
        return button.OnClick(handler);
    }

    /// <summary>Marks a button behind which something new waits.</summary>
    public static SceneObject WithDot(this SceneObject button, Style style)
    {
        var dot = Controls.New("Dot", style.Looks.Dot).Filling();
        (dot.Place().AnchorMin, dot.Place().AnchorMax) = (new(0.72f), new(0.98f));
        return button.With(dot);
    }
}
