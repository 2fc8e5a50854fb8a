/*
 * Turns each way of closing into one answer. Loading prepares a Yes and a No action and picks one
 * as the default closeAction; a button replaces it and calls Close. OnClose runs whichever is set,
 * and this sets closeTaskResult before PopInternal completes the close task.
 */
using Engine;
using KestRune.TechArt;

namespace KestRune.UI;

/// <summary>Asks yes or no, or only tells. Closed by anything but its buttons it counts as No, or as Yes where there is no No.</summary>
public class SimplePopup : UIScreen<SimplePopupIntent>
{
    public Label? title;
    public Label? text;
    public IShowsText? yesButtonText;
    public IShowsText? noButtonText;
    public SceneObject? yesButton;
    public SceneObject? noButton;

    protected Action? closeAction;
    protected Action? yesAction;
    protected Action? noAction;

    public override void OnClose()
    {
        Game.Translations.Changed -= FillTexts;
        closeAction?.Invoke();
    }

    public override UIScreenAnalyticsEvent? ScreenShownEvent() => Intent.ScreenShownEvent;

    public void YesButtonClicked() => CloseWith(yesAction);

    public void NoButtonClicked() => CloseWith(noAction);

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        FillTexts();
        // Keeps the texts right if the language changes while the popup is open. OnClose must
        // unsubscribe, or the event would go on calling a closed popup.
        Game.Translations.Changed += FillTexts;
        if (noButton.Exists()) noButton.Active = Intent.HasNoButton;

        yesAction = () => Answer(true, Intent.YesButtonAction);
        noAction = () => Answer(false, Intent.NoButtonAction);
        closeAction = Intent.HasNoButton ? noAction : yesAction;
    }

    void CloseWith(Action? action)
    {
        // Must be set before Close, because OnClose reads it.
        closeAction = action;
        Close();
    }

    void Answer(bool yes, Action? action)
    {
        // Set before the action runs, so that the answer stands even if the action throws.
        closeTaskResult = yes;
        action?.Invoke();
    }

    void FillTexts()
    {
        Fill(title, Intent.TitleKey, Intent.Title);
        Fill(text, Intent.MessageKey, Intent.Message);
        Fill(yesButtonText, Intent.YesButtonTextKey, Intent.YesButtonText);
        Fill(noButtonText, Intent.NoButtonTextKey, Intent.NoButtonText);
    }

    static void Fill(IShowsText? label, string? key, string? plain)
    {
        // A view that is not assigned is skipped, and a text that is not found becomes empty.
        if (label != null) label.Text = LocalizationUtils.GetLocalizedText(key, plain) ?? "";
    }
}
