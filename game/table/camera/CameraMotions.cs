using Engine;

namespace Blackjack;

/// <summary>How the table's camera goes from one view to another.</summary>
public static class CameraMotions
{
    public const string GoToBetMode = "GoToBetMode";
    public const string GoToGameMode = "GoToGameMode";
    public const string Landscape = "Landscape";

    const float MoveTime = 0.9f;

    static readonly Animated<float> Deal = Animated.Number<CameraStand>(stand => stand.Deal, (stand, part) => stand.Deal = part);
    static readonly Animated<float> Wide = Animated.Number<CameraStand>(stand => stand.Wide, (stand, part) => stand.Wide = part);

    public static readonly StateMachine MainGame = new StateMachine("MainGameCamera")
        .State("Bet", Standing("Bet", Deal, 0))
        .State("Game", Standing("Game", Deal, 1))
        .Go("Bet", "Game", on: GoToGameMode, seconds: MoveTime)
        .Go("Game", "Bet", on: GoToBetMode, seconds: MoveTime)
        .Layer("Window")
        .State("Tall", Standing("Tall", Wide, 0))
        .State("Wide", Standing("Wide", Wide, 1))
        .Go("Tall", "Wide", when: Landscape)
        .Go("Wide", "Tall", unless: Landscape);

    static Clip Standing(string name, Animated<float> what, float value) => new Clip(name, 0.01f).Change(what, Keys.From(value));
}
