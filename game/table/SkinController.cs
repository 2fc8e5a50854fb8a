/*
 * Keeps the card template and makes itself the current instance once created; before that,
 * Instance yields null in spite of its type.
 */
using Engine;

namespace Blackjack;

/// <summary>Dresses the table and its cards.</summary>
public sealed class SkinController(SceneObject cardTemplate) : Component
{
    static readonly PerGame<SkinController?> current = new(static () => null);

    public static SkinController Instance => current.Value!;

    public SceneObject CardTemplate { get; } = cardTemplate;

    protected override void OnCreated() => current.Value = this;
}
