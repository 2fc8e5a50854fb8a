namespace Engine;

/// <summary>What an element takes as its own size.</summary>
public enum Fit
{
    /// <summary>Stays as it is.</summary>
    None,
    Smallest,
    Preferred,
}

/// <summary>Makes an element as large as what it shows, such as a list as high as its rows.</summary>
public sealed class FitToContent : LayoutBehaviour
{
    public Fit Width { get; set; }

    public Fit Height { get; set; }

    internal override void Measure(Axis axis)
    {
    }

    internal override void Arrange(Axis axis)
    {
        var fit = axis == Axis.X ? Width : Height;
        if (fit == Fit.None) return;
        var wanted = Wanted(Place, axis);
        Place.Size = Place.Size.With(axis, fit == Fit.Smallest ? wanted.Min : wanted.Preferred);
    }
}
