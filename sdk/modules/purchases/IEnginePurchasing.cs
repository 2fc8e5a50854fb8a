using Platform;

namespace KestRune.IAP;

/// <summary>Opens a store for these products, each of which can be bought again and again.</summary>
public interface IEnginePurchasing
{
    void Initialize(IStoreListener listener, IReadOnlyList<string> consumableIds);
}
