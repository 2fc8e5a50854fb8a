using System.Numerics;

namespace Engine;

/// <summary>A row of pages that comes to rest only at whole ones. The active children of its content are the pages; a layout places them.</summary>
public sealed class PageView : ScrollView
{
    /// <summary>A released page is carried on by this many seconds of its speed.</summary>
    const float Swing = 0.2f;

    const float Near = 60;

    int page;
    float movedFrom;
    float movedFor = float.PositiveInfinity;

    public PageView(SceneObject content)
        : base(content)
    {
        Horizontal = true;
        Vertical = false;
    }

    /// <summary>The current page stands in the middle, else at the left, as far as the row leaves no empty place at its ends.</summary>
    public bool Centered { get; set; }

    /// <summary>The button for the previous page, shown while there is one.</summary>
    public Button? Previous { get; set; }

    public Button? Next { get; set; }

    public int PageCount
    {
        get
        {
            var count = 0;
            for (var i = 0; i < Content.Children.Count; i++)
            {
                if (Content.Children[i].Object is { Active: true, Destroyed: false }) count++;
            }

            return count;
        }
    }

    /// <summary>Whole pages that can be seen at once.</summary>
    public int VisiblePages
    {
        get
        {
            if (Page(0) is not { } first) return 1;
            var step = Page(1) is { } second ? StartOf(second) - StartOf(first) : first.Size.X;
            return step <= 0 ? 1 : Math.Max(1, (int)(((View.Width - first.Size.X) / step) + 1.01f));
        }
    }

    /// <summary>The one that it stands at or moves to; the first is 0.</summary>
    public int CurrentPage => Math.Clamp(page, 0, LastPage);

    /// <summary>The row has come to the current page, but for the last bit of the way.</summary>
    public bool Arrived => MathF.Abs(Distance.X - Resting) < Near;

    public int LastPage => Math.Max(0, PageCount - (Centered ? 1 : VisiblePages));

    /// <summary>Goes to that page, or to the nearest one that exists.</summary>
    public void GoToPage(int number, bool animated = true)
    {
        // The layout may not have placed new pages yet, so how many fit is asked only later.
        page = Math.Clamp(number, 0, Math.Max(0, PageCount - 1));
        movedFrom = Distance.X;
        movedFor = animated ? 0 : float.PositiveInfinity;
        if (!animated) Distance = Distance with { X = Resting };
    }

    public void GoToNextPage() => GoToPage(CurrentPage + 1);

    public void GoToPreviousPage() => GoToPage(CurrentPage - 1);

    /// <summary>Takes all pages out, hidden ones too, and hands them back.</summary>
    public List<SceneObject> RemoveAllPages()
    {
        var removed = Content.LivingChildren.Select(static child => child.Object).ToList();
        foreach (var gone in removed) gone.Transform.SetParent(null, keepPlace: false);
        GoToPage(0, animated: false);
        return removed;
    }

    public override void Show(FlatTransform element)
    {
        for (var i = 0; Page(i) is { } shown; i++)
        {
            if (element != shown && !IsBelow(element, shown)) continue;
            if (i < CurrentPage) GoToPage(i, animated: false);
            else if (i >= CurrentPage + (Centered ? 1 : VisiblePages)) GoToPage(Centered ? i : i - VisiblePages + 1, animated: false);
        }
    }

    public override bool WantsDrag(Vector2 moved) => LastPage > 0 && MathF.Abs(moved.X) > MathF.Abs(moved.Y);

    public override void OnDragEnd(PointerEvent pointer)
    {
        base.OnDragEnd(pointer);

        // The row stays where it was dragged. Of the pages that rest there, at its ends, each drag goes on to the next.
        var reached = Wanted(pointer).X + (Speed.X * Swing);
        var held = PlaceOf(CurrentPage) - Resting;
        GoToPage(Enumerable.Range(0, LastPage + 1)
            .MinBy(i => (MathF.Abs(DistanceOf(i) - reached), MathF.Abs(PlaceOf(i) - held - reached))));
    }

    public override void OnScroll(PointerEvent pointer) =>
        GoToPage(CurrentPage - Math.Sign(pointer.Scrolled.X != 0 ? pointer.Scrolled.X : pointer.Scrolled.Y));

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Previous.Exists()) Previous.Clicked += GoToPreviousPage;
        if (Next.Exists()) Next.Clicked += GoToNextPage;
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (Previous.Exists()) Previous.Object.Active = CurrentPage > 0;
        if (Next.Exists()) Next.Object.Active = CurrentPage < LastPage;
    }

    protected override void MoveByItself(float seconds)
    {
        movedFor += seconds;
        var done = Math.Min(1, movedFor / Math.Max(0.001f, Game.Style.CarouselMoves));
        var left = MathF.Pow(1 - done, 3);
        Distance = Distance with { X = Resting + ((movedFrom - Resting) * left) };
    }

    protected override Vector2 Limited(Vector2 distance) =>
        distance with { X = Math.Clamp(distance.X, DistanceOf(0), Math.Max(DistanceOf(0), DistanceOf(LastPage))) };

    float Resting => DistanceOf(CurrentPage);

    float DistanceOf(int number)
    {
        // A row that fits stands in the middle.
        var spare = View.Width - Content.Size.X;
        return spare >= 0 ? -spare / 2 : Math.Clamp(PlaceOf(number), 0, -spare);
    }

    /// <summary>Where the page would rest in a row without ends.</summary>
    float PlaceOf(int number) =>
        Page(number) is not { } shown ? 0 : Centered ? StartOf(shown) - ((View.Width - shown.Size.X) / 2) : StartOf(shown);

    FlatTransform? Page(int number)
    {
        var children = Content.Children;
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i] is FlatTransform { Object: { Active: true, Destroyed: false } } child && number-- == 0) return child;
        }

        return null;
    }

    float StartOf(FlatTransform shown) => shown.LocalPosition.X + shown.Rect.X - Content.Rect.X;

    static bool IsBelow(Transform element, Transform above)
    {
        for (var at = element.Parent; at != null; at = at.Parent)
        {
            if (at == above) return true;
        }

        return false;
    }
}
