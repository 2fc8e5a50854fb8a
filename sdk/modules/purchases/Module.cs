using Engine;

namespace KestRune.IAP;

/// <summary>Makes the default purchase module, for a game that does not make its own.</summary>
public static class Module
{
    static readonly PerGame<BaseInApps> inApps = new(InAppsFactory.Create);

    public static BaseInApps InApps
    {
        get => inApps.Value;
        set => inApps.Value = value;
    }
}
