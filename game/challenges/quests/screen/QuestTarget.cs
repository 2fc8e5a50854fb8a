using Engine;

namespace Blackjack;

/// <summary>Holds a row's place in the list. The layout moves it at once, and the row can glide after it.</summary>
public sealed class QuestTarget : Component
{
    public FlatTransform RectTransform => Object.Place();
}
