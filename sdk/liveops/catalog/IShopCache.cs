namespace KestRune.LiveOps;

/// <summary>Keeps a catalogue from one run to the next.</summary>
public interface IShopCache
{
    Shop? LoadShop();

    void CacheShop(Shop? shop);
}
