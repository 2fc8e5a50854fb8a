namespace KestRune.LiveOps;

/// <summary>Something that ends at a set time, unless it is closed before.</summary>
public interface IExpirable
{
    event EventHandler? Closed;

    /// <summary>In UTC; DateTime.MinValue for an item that never ends.</summary>
    DateTime ValidTo { get; }

    void SetExpired();
}
