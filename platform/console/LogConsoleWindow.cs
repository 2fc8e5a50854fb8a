/*
 * Lists journal lines held by a LogConsole and offers to copy or clear them. Open builds the
 * sheet, fills it through Show, and only then opens the window and lets it come in. The list is a
 * snapshot from that moment: lines written later do not appear in it, but the copy button reads
 * the console anew when clicked and includes them.
 */
using Engine;

namespace Platform;

/// <summary>Shows the beginnings of the latest lines, the newest first. The copy has all of them, whole and with their stack traces.</summary>
sealed class LogConsoleWindow : SystemWindow
{
    const float Width = 1200;
    const float ButtonHeight = 60;
    const int MostLines = 100;
    const int MostLetters = 300;

    readonly SceneObject list;

    LogConsoleWindow(SceneObject list) => this.list = list;

    public static void Open(LogConsole console)
    {
        var style = Game.Style;
        // The window must exist before the buttons, because the clear action refers to it.
        var window = new LogConsoleWindow(Flat.Column(style.Gap / 2));
        var buttons = Flat.Row(
            style.Gap,
            Button("CopyLog", "Copy", () => Game.Device.Clipboard.Text = string.Join<JournalLine>('\n', console.Lines)),
            Button("ClearLog", "Clear", () =>
            {
                // Clearing the console leaves the rows alone, so the window is emptied separately.
                console.Clear();
                window.Show([]);
            }));
        buttons.Get<HorizontalLayout>()!.ExpandsWidth = true;
        var sheet = style.Sheet(Width, "Log Console", buttons, window.list);
        sheet.Find("Close")!.OnClick(window.Back);
        window.list.Name = "LogLines";
        window.Show(console.Lines);
        Open(window, sheet);
        window.Come();

        SceneObject Button(string name, string text, Action click) => style.QuietButton(name, text).Sized(1, ButtonHeight).OnClick(click);
    }

    protected override void Back() => Leave(then: Object.Destroy);

    static SceneObject Row(JournalLine line)
    {
        var style = Game.Style;
        // Every kind other than information and warning gets the colour for bad news.
        var color = line.Kind switch
        {
            JournalKind.Info => style.QuietText,
            JournalKind.Warning => style.Accent,
            _ => style.Bad,
        };
        // A text of 300 letters stays whole; one of 301 becomes its first 300 and an ellipsis.
        var text = line.Text.Length > MostLetters ? line.Text[..MostLetters] + "…" : line.Text;

        // Lines break only between words, and JSON would be a single one.
        text = text.Replace(",\"", ", \"", StringComparison.Ordinal).TrimEnd();
        return Flat.New("Line", new Label(new TextFormat(style.Level) { Verbatim = true, Color = color, Flow = TextFlow.Paragraph }, text));
    }

    void Show(JournalLine[] lines)
    {
        // The array fixes the set of rows first, as destroying them may change the collection
        // being walked.
        foreach (var row in list.Transform.LivingChildren.ToArray()) row.Object.Destroy();
        // Of 150 lines this shows the 150th first and the 51st last.
        foreach (var line in lines.TakeLast(MostLines).Reverse()) list.Add(Row(line));
        if (lines.Length == 0) list.Add(Game.Style.Quiet.Label("Nothing has been logged.", TextAlign.Middle));
    }
}
