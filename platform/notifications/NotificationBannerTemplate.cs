/*
 * Builds the objects of one banner: a canvas, a zoomed layer, and a pressable sheet with an icon,
 * two texts and a close button. NotificationBanner.Show adds the behaviour afterwards, which finds
 * the sheet and the close button by name, so a name changed here must change there too.
 */
using Engine;

namespace Platform;

/// <summary>A small sheet with a title and a few words, above the game and below the system's questions.</summary>
static class NotificationBannerTemplate
{
    const int Order = 24_000;
    const float Width = 640;
    const float Height = 140;
    /// <summary>
    /// Kept free on both sides, for the icon and the close button: the words get 640 - 2 * 88 = 464
    /// in width.
    /// </summary>
    const float Indent = 88;

    static RunningGame Game => RunningGame.Current;

    public static SceneObject Build(Style style, string? title, string? text)
    {
        // Only null falls back to the game's translation; an empty title or text stays empty.
        var words = Flat.Column(
            0,
            Words(style.Heading, TextFlow.Line, title ?? Game.Translations.Get("Text/Notification_Title")).Sized(0, 36),
            Words(style.Quiet, TextFlow.Paragraph, text ?? Game.Translations.Get("Text/Notification_Text")));
        words.Get<VerticalLayout>()!.Alignment = Flat.Left;
        var banner = style.Pressable("Notification", style.Looks.Sheet).At(Flat.Top, 0, -10, Width, Height).With(
            style.Icon("star", 40).At(Flat.Left, 28, 0, 40, 40),
            words.Filling(Indent, 16, Indent, 16),
            style.CloseButton("DismissNotification").At(Flat.Right, -20, 0, style.SmallestTouch, style.SmallestTouch));
        // Starts invisible, since NotificationBanner fades this group in when it starts.
        return Flat.New("NotificationBanner", new Canvas { Order = Order }, new CanvasScaler(), new TouchReceiver(), new CanvasGroup { Alpha = 0 })
            .With(Flat.New("Zoomed", new Zoomed()).Filling().With(banner));

        // What a server wrote is shown as it is, and cannot leave its box.
        SceneObject Words(TextRole role, TextFlow flow, string written)
        {
            var format = new TextFormat(role) { Flow = flow, Leading = 1.2f, SmallestSize = style.Small.Size, Verbatim = true };
            var box = Flat.Column(0, Flat.New("Label", new Label(format, written)));
            box.Add(new Mask());
            return box;
        }
    }
}
