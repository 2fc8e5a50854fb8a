using Engine;

namespace Blackjack;

/// <summary>A cloth for the table.</summary>
public sealed record TableSkin(Color PreviewColor, Material FeltMaterial);
