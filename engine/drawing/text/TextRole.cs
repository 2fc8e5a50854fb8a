namespace Engine;

/// <summary>What a kind of text looks like: its letters, their size in design units and their colour.</summary>
public sealed record TextRole(FontFamily Letters, float Size, Color Color);
