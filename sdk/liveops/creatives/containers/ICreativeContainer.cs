namespace KestRune.LiveOps.CreativeContainers;

/// <summary>Holds creatives from their arrival until they are closed.</summary>
public interface ICreativeContainer
{
    IReadOnlyList<Creative?> Creatives { get; }

    /// <summary>An empty entry takes the place of a creative that will not come.</summary>
    void EnqueueCreative(Creative? creative);

    void ReleaseCreative(Creative creative);

    /// <summary>Says that no creative will come for this model, so that nothing waits for it any longer.</summary>
    void GiveUpOn(CreativeModel model);
}
