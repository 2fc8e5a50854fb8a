/*
 * Turns the recorded calls into a column of labels on a sheet, once, when it is opened; calls made
 * afterwards don't appear in it.
 */
using Engine;

namespace Platform;

/// <summary>Shows testers what the game has asked of the mediation, the latest first.</summary>
sealed class MediationDebugger : SystemWindow
{
    const float Width = 1100;
    const int MostLines = 60;

    public static void Open(IEnumerable<string> calls)
    {
        var style = Game.Style;
        var format = new TextFormat(style.Level) { Flow = TextFlow.Prose, Verbatim = true };
        // The calls come oldest first, so reversing before taking keeps the newest 60; the other
        // order would keep the oldest.
        var lines = calls.Reverse().Take(MostLines).Select(call => Flat.New("Call", new Label(format, call)));
        Open(new MediationDebugger(), style.Sheet(Width, "Mediation debugger", Flat.Column(style.Gap / 4, [.. lines])));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Find("Close")!.Get<Button>()!.Clicked += Back;
        Come();
    }

    protected override void Back() => Leave(then: Object.Destroy);
}
