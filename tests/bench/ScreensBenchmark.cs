using System.Diagnostics;
using Engine;
using KestRune.UI;
using Tests.Screens;

namespace Tests.Bench;

/// <summary>What the game needs to open a popup over the table and close it again, and to fill a long list, all without drawing.</summary>
public sealed class ScreensBenchmark : IBenchmark
{
    const int Rows = 200;

    public IEnumerable<Figure> Measure()
    {
        using var game = new PlayedGame();
        var (headless, navigation) = (game.Headless, game.Navigation);
        yield return new("push_pop_time", MillisecondsOf(500, () =>
        {
            navigation.Push<SimplePopup, SimplePopupIntent>(new(), animated: false);
            headless.Frame();
            navigation.Pop(animated: false);
            headless.Frame();
        }), "ms");

        var rows = Flat.Column(0);
        var row = headless.Game.Style.LinkRow("Row", "page", "");
        row.Add(new Row());
        var list = new SimpleListView<Row, string>(rows.Transform, row);
        headless.Game.Scenes.First.Add(Flat.New("Long", new Canvas()).With(Flat.Scrolling("List", rows).Filling()));
        var items = Enumerable.Range(1, Rows).Select(static number => $"Row {number}").ToArray();
        yield return new($"list_of_{Rows}_time", MillisecondsOf(50, () =>
        {
            list.SetItems(items);
            headless.Frame();
        }), "ms");
    }

    /// <summary>The mean time of one turn, after some turns to warm up.</summary>
    static double MillisecondsOf(int turns, Action turn)
    {
        for (var i = 0; i < turns / 5; i++) turn();
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < turns; i++) turn();
        return watch.Elapsed.TotalMilliseconds / turns;
    }

    sealed class Row : ListViewCell<string>
    {
        protected override void ModelUpdated() => Get<IShowsText>()!.Text = Model!;
    }
}
