namespace KestRune.IAP;

/// <summary>Sells things for real money.</summary>
public abstract class BaseInApps
{
    /// <summary>There is something to buy, and a store to buy it in.</summary>
    public virtual bool IsAvailable => false;

    public abstract void Init();
}
