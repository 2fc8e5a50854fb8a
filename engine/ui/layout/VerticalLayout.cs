namespace Engine;

/// <summary>Places its children from top to bottom.</summary>
public sealed class VerticalLayout : RowLayout
{
    private protected override Axis Main => Axis.Y;
}
