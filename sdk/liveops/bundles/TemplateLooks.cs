/*
 * Makes the visible object for a written kind, with looks from the Style and textures from the
 * dictionary. Make is the way in: a popup becomes a sheet within a screen, and other kinds go
 * through Plain and are then sized, allowed to shrink and, with an anchor, placed. Kinds, icons,
 * anchors, alignments and roles are matched against fixed lists, and an unknown name throws
 * InvalidDataException through Unknown.
 */
using System.Numerics;
using Engine;

namespace KestRune.LiveOps;

/// <summary>The fixed list of what an object of a bundle can look like. A bundle names no colour and no font: all comes from the style.</summary>
sealed class TemplateLooks(Style style, IReadOnlyDictionary<string, Texture> pictures)
{
    /// <summary>Words that are too many for the window shrink this far, rather than push the buttons out of it.</summary>
    const float SmallestWords = 6;

    /// <summary>The object, and the place in it for its children.</summary>
    public (SceneObject Made, SceneObject Inside) Make(BundleObject written)
    {
        // The screen is the object while the children go into the sheet, which is why two objects
        // are returned. Only width and gap are read for a popup; an icon or anchor on it is
        // neither used nor checked.
        if (written.Kind == "popup")
        {
            var sheet = Sheet(written);
            return (style.Screen(sheet), sheet);
        }

        // The icon is checked for kinds that do not show one too, so an unknown icon on a "text"
        // is refused.
        var made = Plain(written, IconOf(written.Icon));
        var usual = made.Get<LayoutElement>();
        // A written size wins over the preferred one. With neither, or with a negative preference,
        // the result is 0: a preference of -1 and no written width give 0.
        var width = written.Width > 0 ? written.Width : Math.Max(0, usual?.PreferredWidth ?? 0);
        var height = written.Height > 0 ? written.Height : Math.Max(0, usual?.PreferredHeight ?? 0);
        made.Sized(width, height);
        if (made.Get<Label>() is { } words) LetShrink(words, height);
        if (written.Anchor is { } anchor)
        {
            // "fill" takes no notice of x, y, width or height; the other anchors use all four.
            if (anchor == "fill") made.Filling();
            else made.At(AnchorOf(anchor), written.X, written.Y, width, height);
            // Without this the parent's row or column would lay the object out as well. The lookup
            // relies on the object having a LayoutElement once Sized has run.
            made.Get<LayoutElement>()!.IgnoreLayout = true;
        }

        return (made, made);
    }

    static InvalidDataException Unknown(string what, string name) => new($"there is no {what} \"{name}\"");

    /// <summary>
    /// Gives the name back unchanged; null stands for no icon and passes.
    /// </summary>
    static string? IconOf(string? icon) =>
        icon is null or "clock" or "info" or "lock" or "next" or "noads" or "plus" or "star" or "tick" or "video"
            ? icon
            : throw Unknown("icon", icon);

    static Vector2 AnchorOf(string anchor) => anchor switch
    {
        "top_left" => Flat.TopLeft,
        "top" => Flat.Top,
        "top_right" => Flat.TopRight,
        "left" => Flat.Left,
        "middle" => Flat.Middle,
        "right" => Flat.Right,
        "bottom_left" => Flat.BottomLeft,
        "bottom" => Flat.Bottom,
        "bottom_right" => Flat.BottomRight,
        _ => throw Unknown("anchor", anchor),
    };

    static TextAlign AlignOf(string align) => align switch
    {
        "left" => TextAlign.Left,
        "middle" => TextAlign.Middle,
        "right" => TextAlign.Right,
        _ => throw Unknown("alignment", align),
    };

    /// <summary>
    /// A height of 0 means that neither the bundle nor the look gave one. The label then keeps at
    /// least one line: size 30 with leading 1.2 holds 36.
    /// </summary>
    static void LetShrink(Label words, float height)
    {
        // The with expression changes a copy, so a format shared with other labels keeps its own
        // smallest size.
        words.Format = words.Format with { SmallestSize = SmallestWords };

        // A title gives up none of its line for a long text below it.
        if (height == 0) words.Get<LayoutElement>()!.MinHeight = words.Format.Role.Size * words.Format.Leading;
    }

    /// <summary>
    /// Works only on an object with a VerticalLayout, such as the columns that its callers pass.
    /// </summary>
    static SceneObject Dressed(SceneObject column, ControlLook look, Padding around)
    {
        column.Get<VerticalLayout>()!.Padding = around;
        column.Add(new ControlSkin(look));
        return column;
    }

    /// <summary>
    /// Members that a kind does not use are ignored without an error, such as text on a "row".
    /// Sizes set here are not final, as Make calls Sized again and a written width or height
    /// replaces them.
    /// </summary>
    SceneObject Plain(BundleObject written, string? icon) => written.Kind switch
    {
        "group" => Flat.New(""),
        "column" => Flat.Column(written.Gap ?? style.Gap),
        "row" => Row(written),
        "well" => Dressed(Flat.Column(written.Gap ?? style.Gap), style.Looks.Well, new((int)style.Gap)),
        "text" => RoleOf(written.Role).Label(written.Text, AlignOf(written.Align)),
        "picture" => Flat.New("", PictureOf(written.Picture)),
        "rule" => style.Rule(),
        "struck" => Controls.New("", style.Looks.Struck, new() { Text = written.Text }).Sized(0, style.Number.Size),
        "tag" => style.OfferTag(written.Text, icon),
        "amount" => style.Amount("", written.Text),
        "countdown" => style.Countdown(""),
        "progress" => Progress(),
        "primary_button" => style.PrimaryButton("", written.Text, icon),
        "quiet_button" => style.QuietButton("", written.Text, icon),
        "icon_button" => style.IconButton("", icon),
        "close_button" => style.CloseButton().Sized(style.SmallestTouch, style.SmallestTouch),
        _ => throw Unknown("kind of object", written.Kind),
    };

    TextRole RoleOf(string role) => role switch
    {
        "title" => style.PopupTitle,
        "heading" => style.Heading,
        "body" => style.Body,
        "quiet" => style.Quiet,
        "small" => style.Small,
        "number" => style.Number,
        _ => throw Unknown("role", role),
    };

    // Without a texture it would be a white box.
    Picture PictureOf(string? name) => name == null
        ? new() { Alpha = 0, Touchable = false }
        : new(pictures.GetValueOrDefault(name) ?? throw Unknown("picture", name)) { Touchable = false };

    /// <summary>
    /// The builder names the object it gets back, which for a popup is the screen, so the sheet
    /// gets its fixed name here.
    /// </summary>
    SceneObject Sheet(BundleObject written)
    {
        var inset = (int)style.PopupInset;
        var sheet = Dressed(Flat.Column(written.Gap ?? style.Gap), style.Looks.Sheet, new(inset, inset, 28, 36));
        sheet.Name = "Sheet";
        // With a minimum of 0 the layout may make the sheet narrower than its preferred width.
        sheet.Add(new LayoutElement { PreferredWidth = written.Width > 0 ? written.Width : style.PopupWidth, MinWidth = 0 });
        return sheet;
    }

    /// <summary>
    /// Rows share the align values of texts. BundleObject starts with "middle", so a row that
    /// writes none centres its children through the last case.
    /// </summary>
    SceneObject Row(BundleObject written)
    {
        var row = Flat.Row(written.Gap ?? style.Gap);
        row.Get<HorizontalLayout>()!.Alignment = AlignOf(written.Align) switch
        {
            TextAlign.Left => Flat.Left,
            TextAlign.Right => Flat.Right,
            _ => Flat.Middle,
        };
        return row;
    }

    // A slider that only shows its value.
    SceneObject Progress()
    {
        var bar = style.Progress("");
        // This is the Slider that a "piggy_progress" component on the same object looks for.
        bar.Add(new Slider());
        return bar;
    }
}
