namespace Engine;

/// <summary>Places its children side by side in a wide window, and one below the other in a tall one.</summary>
public sealed class ColumnsLayout : RowLayout
{
    private protected override Axis Main => Game.Screen.IsWide ? Axis.X : Axis.Y;
}
