/*
 * Places the bubble anew in each late update, so it follows its control when the layout moves. It
 * finds the middle of the control's lower edge in the parent's coordinates, clamps the bubble to
 * the window, and shifts the point by what the clamping took away.
 */
using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>Keeps a bubble below a control and inside the window, with its point at the control.</summary>
sealed class HangingBubble(FlatTransform control) : Component
{
    readonly FlatTransform control = control;

    protected override void OnEnabled() => Get<CanvasGroup>()!.Fade(1, Game.Style.TooltipComes).From(0);

    protected override void OnLateUpdate()
    {
        var (place, room) = (Object.Place(), Transform.Parent!.Object.Place());
        var tip = room.ToLocal(control.ToWorld(new(control.Rect.X + (control.Rect.Width / 2), control.Rect.Y, 0)));
        // With a parent 1000 wide, a bubble 480 wide and a margin of 20, spare is 240. A tip at
        // 300 then puts the middle at 240 and the point at 0.5 + 60 / 480 = 0.625. A bubble too
        // wide for the window gets 0 and stays centred.
        var spare = Math.Max(0, ((room.Size.X - place.Size.X) / 2) - Game.Style.Margin);
        var middle = Math.Clamp(tip.X, -spare, spare);
        place.LocalPosition = new Vector3(middle, tip.Y, 0);
        var skin = Get<ControlSkin>()!;
        skin.Face = skin.Face with { Value = 0.5f + ((tip.X - middle) / place.Size.X) };
    }
}
