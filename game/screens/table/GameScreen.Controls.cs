/*
 * Holds the controls that GameScreenTemplate builds and the other parts of the class switch on and
 * off. They are required and can be set only during initialization, so a new control also needs
 * its place in the template.
 */
using Engine;

namespace Blackjack;

// The controls, which the template sets.
public sealed partial class GameScreen
{
    public required UITopBar TopBar { get; init; }

    /// <summary>One for each <see cref="MainScreenButton"/>.</summary>
    public required Dictionary<MainScreenButton, SceneObject> Buttons { get; init; }

    /// <summary>Comes and goes with the button that deals.</summary>
    public required SceneObject AutoDealButton { get; init; }

    /// <summary>
    /// Also the button that ends auto-deal, as the template binds the click to this object.
    /// </summary>
    public required SceneObject StopAutoDealGroup { get; init; }

    public required SceneObject WaitingForBetGroup { get; init; }

    /// <summary>
    /// ShowMode keeps just one of the two shades active: this one for betting, ActionShade for the
    /// decisions.
    /// </summary>
    public required SceneObject BetShade { get; init; }

    public required SceneObject ActionShade { get; init; }

    public required UICommandBarContainerVerticalMover CommandBarMover { get; init; }

    /// <summary>
    /// Like the other result groups it must carry an Announcement, which ShowResult fetches without
    /// a null check.
    /// </summary>
    public required SceneObject WonGroup { get; init; }

    public required SceneObject BlackjackGroup { get; init; }

    public required SceneObject PushGroup { get; init; }

    public required SceneObject LostGroup { get; init; }

    public required SceneObject BustedGroup { get; init; }

    public required SceneObject InsuranceLostGroup { get; init; }

    public required IShowsText[] WinningsLabels { get; init; }

    public required HintTooltipActivator HintTooltip { get; init; }

    public required HintEffect HitHintEffect { get; init; }

    public required HintEffect StandHintEffect { get; init; }

    public required HintEffect SplitHintEffect { get; init; }

    public required HintEffect DoubleHintEffect { get; init; }

    /// <summary>On the button that declines.</summary>
    public required HintEffect InsuranceHintEffect { get; init; }
}
