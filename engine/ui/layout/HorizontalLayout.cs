namespace Engine;

/// <summary>Places its children from left to right.</summary>
public sealed class HorizontalLayout : RowLayout
{
    private protected override Axis Main => Axis.X;
}
