using Engine;

namespace Blackjack;

/// <summary>Shows what a setting does, until the next click. Only one explanation is open at a time.</summary>
public sealed class SettingsExplainer : Component
{
    static readonly PerGame<bool> active = new(false);

    public void OnClickShow()
    {
        if (!active.Value) Object.Active = true;
    }

    public void OnClickHide() => Object.Active = false;

    protected override void OnEnabled() => active.Value = true;

    protected override void OnDisabled() => active.Value = false;
}
