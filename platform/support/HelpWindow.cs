/*
 * Shows one page at a time inside a lasting frame. ZendeskMain enters through ShowArticles or
 * ShowForm; each builds a page with HelpPages and hands it to Show, which destroys the page before
 * it. Back leads to the articles if they were ever shown, and otherwise closes the window.
 */
using Engine;

namespace Platform;

/// <summary>The support desk's window: the list of articles, one article, the form or its receipt.</summary>
sealed class HelpWindow(ZendeskMain desk, Action closed) : SystemWindow
{
    readonly SceneObject frame = Flat.New("Pages").Filling();
    SceneObject? page;
    /// <summary>
    /// Builds the current page anew after a change of language. Null on the form and the receipt,
    /// which therefore stay as they are.
    /// </summary>
    Action? showAgain;
    Language? language;
    string? overrideSeen;
    /// <summary>
    /// Kept when its page is destroyed, so that the next form can take over its draft. Only a
    /// receipt clears it.
    /// </summary>
    RequestForm? form;
    bool hasArticles;
    bool atArticles;
    bool leaving;

    /// <summary>
    /// Each read also records the desk's language, against which OnUpdate compares later.
    /// </summary>
    HelpPages Pages => new(Game.Style, language = desk.Language);

    public static HelpWindow Open(ZendeskMain desk, Action closed)
    {
        var window = new HelpWindow(desk, closed);
        if (desk.KeepsToSafeArea)
        {
            window.frame.Filling(SafeAreaInsets.Left.Value, SafeAreaInsets.Bottom.Value, SafeAreaInsets.Right.Value, SafeAreaInsets.Top.Value);
        }

        Open(window, Flat.New("Help").Filling().With(Game.Style.Veil(), window.frame));
        window.Come();
        return window;
    }

    public void ShowArticles()
    {
        var narrow = ScreenRotation.Current.Orientation == ScreenRotation.Turn.Portrait;
        // Show resets the flags and showAgain, so they have to be set after it.
        Show(Pages.Articles(desk.Template.Groups, narrow, ShowArticle, () => ShowForm("")));
        (hasArticles, atArticles, showAgain) = (true, true, ShowArticles);
    }

    /// <summary>Opens the form. A player who left it to look something up finds the text that they had begun.</summary>
    public void ShowForm(string initialText)
    {
        // Handlers of SupportOpened may set the user, so this comes before the e-mail is read for
        // a new draft. An earlier draft wins over both that e-mail and initialText.
        desk.Support.BeginRequest();
        var (pages, before) = (Pages, form);
        var shown = pages.Form(desk.Support.Address);
        form = shown.Add(
            new RequestForm(desk.Support, pages, before?.Draft ?? new(Game.Chance.Guid(), desk.Support.Email, initialText), ShowReceipt));
        Show(shown);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();

        // The game names the language only when the desk is open already.
        if (showAgain == null || desk.HelpCenterLocaleOverride == overrideSeen) return;
        // Another override need not mean another language: from "en-US" to "en-GB" the page stays,
        // as regions are dropped.
        overrideSeen = desk.HelpCenterLocaleOverride;
        if (desk.Language != language) showAgain();
    }

    protected override void Back()
    {
        if (form.Exists() && form.IsSending) return;
        if (hasArticles && !atArticles) ShowArticles();
        else Close();
    }

    void ShowArticle(HelpArticle article)
    {
        Show(Pages.Article(article));
        showAgain = () => ShowArticle(article);
    }

    void ShowReceipt(int number)
    {
        // Without this the next form would start with the text and key of the request just sent.
        form = null;
        Show(Pages.Receipt(number, desk.Support.Address, Back));
    }

    void Close()
    {
        // Leaving takes a while, and a second Back in that time must not call closed again.
        if (leaving) return;
        leaving = true;
        Leave(then: () =>
        {
            Object.Destroy();
            closed();
        });
    }

    void Show(SceneObject next)
    {
        (atArticles, showAgain) = (false, null);
        if (page.Exists()) page.Destroy();

        // The window's own veil stays while the pages change.
        next.Find("Veil")!.Active = false;
        if (next.Find("Close") is { } close) close.OnClick(Back);
        if (next.Find("Back") is { } back) back.OnClick(Back);
        var group = next.Add(new CanvasGroup { Alpha = 0 });
        frame.Add(page = next);
        group.Fade(1, Game.Style.PopupFadesIn);
    }
}
