using Engine;

namespace KestRune.UI;

/// <summary>Lets a tester see how a counting label counts.</summary>
public sealed class KestruneValueLabelTester : Component
{
    public int value;
    public bool animate = true;

    public void SetBalance() => Get<KestruneValueLabel>()!.SetValue(value, animate);
}
