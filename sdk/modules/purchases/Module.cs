using Engine;

namespace KestRune.IAP;

/// <summary>The purchases of a game that brings none of its own.</summary>
public static class Module
{
    static readonly PerGame<BaseInApps> inApps = new(InAppsFactory.Create);

    public static BaseInApps InApps
    {
        get => inApps.Value;
        set => inApps.Value = value;
    }
}
