using KestRune.UI;

namespace KestRune.Tests;

abstract class TestScreen : UIScreen<EmptyIntent>
{
    public List<string> Calls = [];
    public bool Fails;

    public override void OnClose()
    {
        Calls.Add($"{Name} closes");
        FailIfTold();
    }

    public override void OnSuspend()
    {
        base.OnSuspend();
        FailIfTold();
    }

    public override void OnResume()
    {
        base.OnResume();
        FailIfTold();
    }

    public override UIScreenAnalyticsEvent? ScreenShownEvent()
    {
        FailIfTold();
        return null;
    }

    void FailIfTold()
    {
        if (Fails) throw new InvalidOperationException($"{Name} fails");
    }

    protected override void OnScreenLoading() => Calls.Add($"{Name} loading");

    protected override void OnScreenLoaded() => Calls.Add($"{Name} loaded");
}

sealed class RoomScreen : TestScreen;

sealed class NoteScreen : TestScreen;

sealed class PlainScreen : TestScreen;

sealed class UnknownScreen : TestScreen;

sealed class BrokenScreen : TestScreen
{
    protected override void OnScreenLoading() => throw new InvalidOperationException("Broken cannot load");
}
