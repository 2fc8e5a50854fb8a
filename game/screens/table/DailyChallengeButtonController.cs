using Engine;

namespace Blackjack;

/// <summary>The button for the daily challenge, with a tag while today's is still to be played.</summary>
public sealed class DailyChallengeButtonController(SceneObject container, SceneObject tag) : Component
{
    readonly SceneObject container = container;
    readonly SceneObject tag = tag;

    public void Init(bool buttonEnabled, bool buttonTagEnabled)
    {
        container.Active = buttonEnabled;
        tag.Active = buttonTagEnabled;
    }
}
