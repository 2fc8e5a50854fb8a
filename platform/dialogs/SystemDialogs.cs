using Engine;

namespace Platform;

/// <summary>
/// The system's dialogs above the whole game, the latest on top. Each gets exactly one answer, from the window that shows it to the player.
/// </summary>
public static class SystemDialogs
{
    public static readonly Answer<bool?> ChosenAnswer =
        new("dialog_answer", "answers every question of the system at once; the player is asked", () => null);

    static readonly PerGame<Stack<SystemDialog>> open = new(() => []);
    static readonly PerGame<Action?> changed = new(() => null);

    /// <summary>A question was asked or answered.</summary>
    public static event Action? Changed
    {
        add => changed.Value += value;
        remove => changed.Value -= value;
    }

    /// <summary>The question that the player sees, if any.</summary>
    public static SystemDialog? Top => open.Value.TryPeek(out var top) ? top : null;

    public static void Show(string title, string message, string yes, string? no) => Show(new SystemDialog(title, message, yes, no));

    internal static void Show(SystemDialog question)
    {
        var chosen = ChosenAnswer.Value;
        open.Value.Push(question);
        changed.Value?.Invoke();
        if (chosen is { } answer) RunningGame.Current.MainThread.Post(() => Answer(answer));
        else SystemDialogWindow.Open();
    }

    /// <summary>The player pressed a button of the top question.</summary>
    public static void Answer(bool yes)
    {
        if (!open.Value.TryPop(out var question)) return;

        // Answer at once: a posted answer could be taken by a dialog that is opened before it arrives.
        if (question.Answered is { } answered) answered(yes);
        else RunningGame.Current.Messages.Deliver("NativePopupAndroidCallback", yes ? "OnOkAction" : "OnCancelAction");
        changed.Value?.Invoke();
    }

    /// <summary>The player closed the top question without a button: a no, unless it could only be confirmed.</summary>
    public static void Close() => Answer(Top is { No: null });
}
