namespace KestRune.LiveOps.CreativeContainers;

/// <summary>Holds the lasting creatives of the latest list.</summary>
public interface ILastingCreativeContainer
{
    /// <summary>All have arrived, and the game has not been told yet.</summary>
    event EventHandler<List<LastingCreative>>? LastingCreativesPrepared;

    event EventHandler<List<LastingCreative>>? LastingCreativesLoaded;

    /// <summary>Null before the first list.</summary>
    List<LastingCreative>? LastingCreatives { get; }
}
