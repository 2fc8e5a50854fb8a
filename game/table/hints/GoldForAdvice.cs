using Engine;

namespace Blackjack;

/// <summary>While a hint shines, the advised button is the only gold one, since gold draws the eye more than the halo does.</summary>
public sealed class GoldForAdvice(SceneObject[] buttons) : Component
{
    readonly SceneObject[] buttons = buttons;
    (ControlSkin Skin, ControlLook Usual, HintEffect? Hint)[] choices = [];

    protected override void OnStart() =>
        choices = Array.ConvertAll(buttons, static button => (button.Get<ControlSkin>()!, button.Get<ControlSkin>()!.Look, button.Get<HintEffect>()));

    protected override void OnLateUpdate()
    {
        var looks = Game.Style.Looks;
        var advised = Array.Exists(choices, static choice => choice.Hint is { Shines: true });
        foreach (var (skin, usual, hint) in choices)
        {
            if (!advised) skin.Look = usual;
            else skin.Look = hint is { Shines: true } ? looks.PrimaryButton : looks.QuietButton;
        }
    }
}
