using Engine;

namespace Platform;

/// <summary>
/// Questions that the system asks above the whole game, the latest on top. Each gets exactly one answer, and none answers
/// itself: whoever shows them to the player passes the answer on.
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

        // At once: a question that was asked before a posted answer arrives would take it.
        if (question.Answered is { } answered) answered(yes);
        else RunningGame.Current.Messages.Deliver("NativePopupAndroidCallback", yes ? "OnOkAction" : "OnCancelAction");
        changed.Value?.Invoke();
    }

    /// <summary>The player closed the top question without a button: a no, unless it could only be confirmed.</summary>
    public static void Close() => Answer(Top is { No: null });
}
