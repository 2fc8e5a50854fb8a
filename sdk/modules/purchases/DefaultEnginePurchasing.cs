/*
 * Passes the listener and ids straight to StoreBilling; InApps3 falls back on it when constructed
 * without another opener.
 */
using Platform;

namespace KestRune.IAP;

/// <summary>Opens the system's own store.</summary>
public sealed class DefaultEnginePurchasing : IEnginePurchasing
{
    public void Initialize(IStoreListener listener, IReadOnlyList<string> consumableIds) => StoreBilling.Initialize(listener, consumableIds);
}
