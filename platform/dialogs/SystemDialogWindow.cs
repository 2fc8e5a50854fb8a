/*
 * Shows SystemDialogs.Top in one window that is reused while questions are open. A button calls
 * SystemDialogs.Answer, which removes the question and raises Changed; OnChanged then fades the
 * window out, and ShowTop fills it with the next question or destroys it.
 */
using Engine;

namespace Platform;

/// <summary>Shows the question on top to the player, and after its answer the one below it.</summary>
sealed class SystemDialogWindow : SystemWindow
{
    SystemDialog? shown;

    public static void Open()
    {
        var game = RunningGame.Current;
        // An open window needs no second one: SystemDialogs.Show raises Changed before it calls
        // this, so the window already knows of the new question.
        if (game.Scenes.FindFirst<SystemDialogWindow>().Exists()) return;
        var style = game.Style;
        Open(new SystemDialogWindow(), style.Popup("", "", style.PrimaryButton("Yes", ""), style.QuietButton("No", "")));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Find("Yes")!.Get<Button>()!.Clicked += static () => SystemDialogs.Answer(yes: true);
        Object.Find("No")!.Get<Button>()!.Clicked += static () => SystemDialogs.Answer(yes: false);
        SystemDialogs.Changed += OnChanged;
        ShowTop();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // The event outlives the window; a handler left behind would run ShowTop on a destroyed
        // object.
        SystemDialogs.Changed -= OnChanged;
    }

    protected override void Back() => SystemDialogs.Close();

    void OnChanged()
    {
        // The same question asked twice wants two answers.
        if (!ReferenceEquals(SystemDialogs.Top, shown)) Leave(then: ShowTop);
    }

    void ShowTop()
    {
        shown = SystemDialogs.Top;
        if (shown == null)
        {
            Object.Destroy();
            return;
        }

        Write("Title", shown.Title);
        Write("Text", shown.Message);
        Write("Yes", shown.Yes);
        Write("No", shown.No);
        // Hidden, not removed, because the next question may have a text for no.
        Object.Find("No")!.Active = shown.No != null;
        Come();
    }

    void Write(string part, string? text) => Object.Find(part)!.Get<IShowsText>()!.Text = text ?? "";
}
