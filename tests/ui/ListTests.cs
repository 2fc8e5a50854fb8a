/*
 * Checks lists that are dragged: a row of pages that snaps to whole pages, and a column that rolls
 * on. The constructor builds the row of ten pages that most tests share, and Drag moves it with
 * the pointer. Ten pages of 100 in a view of 350 can travel 650 at most, and several expected
 * numbers rest on that limit.
 */
using System.Numerics;
using Xunit;

namespace Engine.Tests;

public sealed class ListTests : IDisposable
{
    readonly Display display = new();
    readonly SceneObject content =
        Flat.New("Content", new HorizontalLayout(), new FitToContent { Width = Fit.Preferred }).At(Flat.Left, 0, 0, 0, 100);
    readonly PageView pages;

    /// <summary>Ten pages of 100, of which three and a half are in view.</summary>
    public ListTests()
    {
        for (var i = 0; i < 10; i++) content.Add(Flat.New($"Page{i}", new Picture(), new Button()).At(Flat.Left, 0, 0, 100, 100));
        pages = new(content);
        display.Canvas.Add(Flat.New("Pages", new Picture(), new Mask(), pages).At(Flat.BottomLeft, 0, 0, 350, 100).With(content));
        // The row gets its width from its pages, so time has to pass before distances can be
        // relied on.
        display.Headless.Run(0.1);
    }

    public void Dispose() => display.Dispose();

    [Theory]
    [InlineData(-130, 1)]
    [InlineData(-180, 2)]
    [InlineData(90, 0)]       // beyond the start
    [InlineData(-2000, 7)]    // beyond the end: the last three and a half pages stay together
    public void A_row_that_is_let_go_comes_to_rest_at_a_whole_page(float way, int page)
    {
        // The drag begins at 250, on Page2, whose button must not take the release for a click.
        var clicked = false;
        content.Find("Page2")!.Get<Button>()!.Clicked += () => clicked = true;
        Drag(way);
        Assert.Equal(page, pages.CurrentPage);
        // A way of -130 rests at 100 and -180 at 200. Page 7 would begin at 700, but the row ends
        // at 650.
        Assert.Equal(Math.Min(page * 100, 650), pages.Distance.X, 0.01);
        Assert.False(clicked);
    }

    [Theory]
    [InlineData(250)]
    [InlineData(50)]
    public void What_a_drag_has_brought_below_the_pointer_can_be_pressed_at_once(float place)
    {
        var clicks = 0;
        foreach (var page in content.GetBelow<Button>())
        {
            page.IsPrice = true; // what a tapping hand would press last
            page.Clicked += () => clicks++;
        }

        // The row has moved by 200, so 250 is now on Page4 and 50 on Page2. The click follows
        // after only 0.1 seconds.
        Drag(-200, restsFor: 0.1);
        display.Click(place, 50);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Pages_can_be_taken_out_and_given_back()
    {
        pages.GoToPage(5, animated: false);
        var removed = pages.RemoveAllPages();
        Assert.Equal((10, 0, 0), (removed.Count, pages.PageCount, pages.CurrentPage));

        foreach (var page in removed.Take(5)) content.Add(page);
        pages.GoToPage(4);
        display.Headless.Run(1);
        // Five pages are 500 wide and can travel only 150, so page 4 is out of reach. 150 lies
        // midway between pages 1 and 2 and counts as 2.
        Assert.Equal((2, 150f), (pages.CurrentPage, pages.Distance.X));
    }

    [Fact]
    public void Destroyed_and_hidden_pages_leave_no_gap()
    {
        content.Find("Page0")!.Destroy();
        content.Find("Page1")!.Active = false;
        display.Headless.Frame();
        Assert.Equal(0, content.Find("Page2")!.Place().LocalPosition.X, 0.01);
        Assert.Equal(8, pages.PageCount);
    }

    [Fact]
    public void A_list_rolls_on_after_a_drag_and_stops_at_its_end()
    {
        var rows = Flat.Column(0, [.. Enumerable.Range(0, 30).Select(i => Flat.New($"Row{i}").Sized(0, 50))]);
        var list = Flat.Scrolling("List", rows).At(Flat.TopRight, 0, 0, 300, 400);
        display.Canvas.Add(list);
        display.Headless.Run(0.1);
        var view = list.Get<ScrollView>()!;

        display.Press(800, 700);
        for (var y = 700; y <= 900; y += 20) display.Move(800, y);
        var atRelease = view.Distance.Y;
        display.Release();
        display.Headless.Run(2);
        // 30 rows of 50 make 1500, less 400 in view, so the end is at 1100. At least 50 must come
        // from rolling on after the release.
        Assert.InRange(view.Distance.Y, atRelease + 50, 1100);

        // Zero is the lower end of the list, not its beginning.
        view.NormalizedPosition = Vector2.Zero;
        display.Headless.Run(0.1);
        Assert.Equal(1100, view.Distance.Y, 0.01);
        for (var i = 10; i < 30; i++) rows.Find($"Row{i}")!.Destroy();
        display.Headless.Run(0.1);
        // Ten rows are left, 500 high, so the view has to come back from 1100 to the new end at
        // 100.
        Assert.Equal(100, view.Distance.Y, 0.01);
    }

    void Drag(float way, double restsFor = 1)
    {
        display.Press(250, 50);
        for (var step = 1; step <= 20; step++) display.Move(250 + (way * step / 20), 50);
        // The pointer rests for 20 frames before it lets go, so the row is released from a
        // standstill and not thrown.
        for (var i = 0; i < 20; i++) display.Headless.Frame();
        display.Release();
        display.Headless.Run(restsFor);
    }
}
