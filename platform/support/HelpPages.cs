/*
 * Builds the desk's pages as new scene objects and keeps none of them. HelpWindow makes an
 * instance for the language of the moment, calls one method per page and puts the result on show.
 * Clicks go out through the callbacks it passes in, except on the form, whose parts RequestForm
 * looks up by name and wires itself.
 */
using Engine;

namespace Platform;

/// <summary>What the pages of the support desk look like, in one language.</summary>
sealed class HelpPages(Style style, Language language)
{
    const float WideSheet = 1200;
    const float NarrowSheet = 820;
    const float MessageHeight = 220;
    const int TextInset = 24;

    public string Text(string name) => RunningGame.Current.Translations.Get($"Text/Help_{name}", language);

    /// <summary>
    /// The groups keep their order: a narrow sheet stacks them in one column, a wide one sets them
    /// side by side.
    /// </summary>
    public SceneObject Articles(IReadOnlyList<HelpGroup> groups, bool narrow, Action<HelpArticle> read, Action write)
    {
        var lists = groups.Select(group => style.NamedRows(Text(group.Name), [.. group.Articles.Select(Row)])).ToArray();
        var contact = style.Rows(style.LinkRow("WriteToSupport", "page", Text("Contact")).OnClick(write));
        return style.Sheet(
            narrow ? NarrowSheet : WideSheet,
            Text("Title"),
            narrow ? Flat.Column(TextInset, lists) : Flat.Columns(TextInset, lists),
            WithFoot(contact));

        SceneObject Row(HelpArticle article) =>
            style.LinkRow($"Help{article.Name}", article.Icon, Text($"{article.Name}_Title")).OnClick(() => read(article));
    }

    public SceneObject Article(HelpArticle article)
    {
        // Each line of the term becomes a label of its own, so "One\nTwo" gives two paragraphs and
        // an empty line gives an empty label.
        var text = Text($"{article.Name}_Text").Split('\n');
        var paragraphs = Flat.Column(TextInset, [.. text.Select(words => style.Body.Label(words, flow: TextFlow.Prose))]);
        paragraphs.Get<VerticalLayout>()!.Padding = new(TextInset, TextInset, 8, TextInset);
        return style.Page(NarrowSheet, Text($"{article.Name}_Title"), paragraphs);
    }

    /// <summary>
    /// RequestForm finds "Message", "Email" and "Send" by these names, so a renamed part must be
    /// renamed there too. The button gets its click there.
    /// </summary>
    public SceneObject Form(Uri? address) => style.Page(
        NarrowSheet,
        Text("Contact"),
        Flat.Column(
            44,
            Flat.Column(0, Flat.New("Head").Sized(0, 4), style.TextArea("Message", Text("MessageHint"), MessageHeight)),
            style.TextField("Email", Text("EmailHint"))),
        Flat.Column(
            style.Gap / 2,
            Flat.New("RoomForComplaint").Sized(0, 8),
            style.Quiet.Label(Where(address, "Goes"), TextAlign.Middle),
            style.Small.Label(Text("Attached"), TextAlign.Middle)),
        WithFoot(style.PrimaryButton("Send", Text("Send"))));

    /// <summary>
    /// With a loopback address the second text is "Text/Help_WentHere"; otherwise, and also for a
    /// null address, it is "Text/Help_WentThereMask" with the host filled in.
    /// </summary>
    public SceneObject Receipt(int number, Uri? address, Action done) => style.Popup(
        string.Format(Text("ReceiptMask"), number), Where(address, "Went"), style.PrimaryButton("Done", Text("Done")).OnClick(done));

    // Says where the request goes. Nobody reads those on the game's own server, so the player must not expect an answer.
    string Where(Uri? address, string verb) =>
        address is { IsLoopback: true } ? Text($"{verb}Here") : string.Format(Text($"{verb}ThereMask"), address?.Host);

    SceneObject WithFoot(SceneObject last) => Flat.Column(style.Gap, last, Flat.New("Foot").Sized(0, 1));
}
