namespace KestRune.LiveOps;

/// <summary>A control that closes its popup.</summary>
public interface ICreativeClose
{
    event EventHandler? Closed;
}
