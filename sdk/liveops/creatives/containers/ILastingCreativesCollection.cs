namespace KestRune.LiveOps.CreativeContainers;

/// <summary>The lasting creatives of one list.</summary>
public interface ILastingCreativesCollection
{
    List<LastingCreative> LastingCreatives { get; }
}
