using Engine;

namespace Blackjack;

/// <summary>Keeps its control above the action buttons of a tall window, and lower while few of them are shown.</summary>
public sealed class PortraitHintButtonContainer(SceneObject buttonContainer) : Component
{
    readonly SceneObject buttonContainer = buttonContainer;

    /// <summary>So many are still few.</summary>
    public int ButtonThreshold { get; set; } = 2;

    public float YIfAboveThreshold { get; set; } = 290;

    public float YIfBelowOrEqualThreshold { get; set; } = 174;

    protected override void OnLateUpdate()
    {
        var buttons = buttonContainer.Transform.Children;
        var shown = 0;
        for (var i = 0; i < buttons.Count; i++)
        {
            if (buttons[i].Object.Active) shown++;
        }

        var places = Get<TwoPlaces>()!;
        var y = shown > ButtonThreshold ? YIfAboveThreshold : YIfBelowOrEqualThreshold;
        if (places.Tall.Y != y) places.Tall = places.Tall with { Y = y };
    }
}
