using Engine;
using KestRune.UI.DebugElements;
using Xunit;
using Button = KestRune.UI.DebugElements.Button;
using Toggle = KestRune.UI.DebugElements.Toggle;

namespace KestRune.Tests;

public sealed class DebugListTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly SceneObject rows = Flat.New("Rows");
    readonly SceneObject tabs = Flat.New("Tabs");
    readonly List<string> heard = [];

    public DebugListTests() => game.Game.Scenes.First.Add(Flat.New("Screen", new TouchReceiver()).With(rows, tabs));

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_tab_shows_its_rows_and_touches_reach_the_models()
    {
        var mercy = new Toggle { LabelText = "Mercy", OnValueChangedHandler = value => heard.Add($"mercy {value}") };
        var list = new DebugListViewWithTabs(tabs.Transform, ButtonView("Tab"), new DebugListView(rows.Transform, Row()));
        list.BindModelsToTab(new Dictionary<string, List<IElementModel>>
        {
            ["Table"] = [new Button { LabelText = "Shuffle", OnClick = () => heard.Add("shuffle") }, mercy],
            ["Money"] = [new Button { LabelText = "Rich", Interactable = false }],
        });
        Assert.Equal([false, true], tabs.GetBelow<Engine.Button>().Select(static tab => tab.Interactable));

        Click(0);
        var toggle = rows.GetBelow<Engine.Toggle>(alsoInactive: false).Single();
        toggle.OnPointerClick(default);
        Assert.True(mercy.IsOn);
        mercy.SetIsOnWithoutNotify(false);
        Assert.False(toggle.IsOn);
        mercy.IsOn = true;
        Assert.Equal(["shuffle", "mercy True", "mercy True"], heard);

        list.CurrentTab = "Money";
        game.Frame();
        Assert.False(rows.GetBelow<Engine.Button>(alsoInactive: false).Single().Interactable);
        Assert.Equal([true, false], tabs.GetBelow<Engine.Button>().Select(static tab => tab.Interactable));
    }

    [Fact]
    public void A_row_that_shows_another_model_leaves_the_first_one_alone()
    {
        var row = Row().Copy(rows.Transform).Get<ElementView>()!;
        var (first, second) = (new Toggle { LabelText = "First" }, new Toggle { LabelText = "Second" });
        first.OnValueChangedHandler = _ => heard.Add("first");
        row.SetModel(0, first);
        row.SetModel(0, second);
        first.LabelText = "Changed";
        first.IsOn = true;
        Assert.Equal(("Second", false, false), (row.toggleView!.Label.Text, row.toggleView.toggle.IsOn, second.IsOn));

        row.SetModel(0, first);
        row.SetModel(0, new Button { LabelText = "Third" });
        first.IsOn = false;
        Assert.Empty(heard);
    }

    void Click(int row) => rows.GetBelow<Engine.Button>(alsoInactive: false)[row].OnPointerClick(default);

    SceneObject Row()
    {
        var (button, toggle) = (ButtonView("Button"), ToggleView("Toggle"));
        var size = new LayoutElement();
        return Flat.New("Row", size, new ElementView
        {
            layoutElement = size,
            buttonView = button.Get<ButtonElementView>(),
            toggleView = toggle.Get<ToggleElementView>(),
        }).With(button, toggle);
    }

    SceneObject ButtonView(string name)
    {
        var button = new Engine.Button();
        return Flat.New(name, button, new ButtonElementView { button = button, label = new Engine.Label(game.Game.Style.Body) });
    }

    SceneObject ToggleView(string name)
    {
        var toggle = new Engine.Toggle();
        return Flat.New(name, toggle, new ToggleElementView { toggle = toggle, label = new Engine.Label(game.Game.Style.Body) });
    }
}
