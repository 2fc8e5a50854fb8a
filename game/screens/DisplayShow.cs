/*
 * Runs the game's display without a game behind it, following the camera. Begin builds an example
 * screen with made-up values and adds it to the active scene, together with this component, which
 * then switches between betting and actions as camera.Deal grows. Begin needs a CameraStand in the
 * scenes already.
 */
using Engine;

namespace Blackjack;

/// <summary>Shows the display around the table that plays by itself, with an example of everything.</summary>
public sealed class DisplayShow(SceneObject screen, CameraStand camera) : Component
{
    readonly SceneObject screen = screen;
    readonly CameraStand camera = camera;

    public static void Begin(RunningGame game)
    {
        var screen = Example(game.Style);
        var camera = game.Scenes.FindFirst<CameraStand>()!;
        game.Scenes.Active.Add(Flat.New("Display", new CanvasScaler(), new Canvas(), new DisplayShow(screen, camera)).With(screen));
    }

    /// <summary>The actions at a table where the player may split.</summary>
    public static SceneObject Example(Style style)
    {
        var screen = GameScreenTemplate.Build(style);
        var level = screen.Find("Level")!.Get<ControlSkin>()!;
        level.Face = level.Face with { Text = "12", Detail = "13" };
        screen.Find("LevelProgress")!.Get<ControlSkin>()!.Face = new() { Value = 0.62f };
        screen.Find("Credits")!.Get<Label>()!.Text = "128,450";
        // ChipStack, InsureYes and InsureNo share places with Split, Hit and Stand, so they must
        // be off for those to show.
        foreach (var name in new[] { "StopAutoDeal", "ChipStack", "InsureYes", "InsureNo", "Bets", "WaitingForBet" }) screen.Find(name)!.Active = false;
        return screen;
    }

    protected override void OnUpdate()
    {
        // At 0.03 the bets and the prompt show, at 0.3 the bets alone, from 0.5 the actions.
        screen.Find("Bets")!.Active = camera.Deal < 0.5f;
        screen.Find("Actions")!.Active = camera.Deal >= 0.5f;
        screen.Find("WaitingForBet")!.Active = camera.Deal < 0.05f;
    }
}
