/*
 * Holds the controls that the bar's methods drive, filled in by TopBarTemplate.Build. As each is
 * required, a bar can't be created without them.
 */
using Engine;
using KestRune.UI;

namespace Blackjack;

// The controls, which the template sets.
public sealed partial class UITopBar
{
    /// <summary>
    /// Shows the visible balance, which may lag behind the player's credit while chips are still
    /// flying.
    /// </summary>
    public required KestruneValueLabel CreditsValue { get; init; }

    /// <summary>For screens that pay out while they cover the table.</summary>
    public required TopBarBalance TopBarBalance { get; set; }

    public required Button ShopButton { get; init; }

    public required UIExperienceBar ExperienceBar { get; init; }

    public required SceneObject LobbyButtonGroup { get; init; }

    public required DailyChallengeButtonController DailyChallengeButton { get; init; }

    public required AdsRemovalButton AdsRemovalButton { get; init; }

    public required SceneObject QuestsButton { get; init; }

    public required SceneObject QuestNotificationDot { get; init; }

    /// <summary>
    /// Shown in place of QuestsButton while quests are visible but locked, or unlocked without
    /// their animation having been shown.
    /// </summary>
    public required SceneObject LockedQuestsButton { get; init; }

    public required GameScreenButtonTooltip QuestButtonTooltip { get; init; }

    /// <summary>Where a completed quest is announced.</summary>
    public required QuestTooltip QuestTooltip { get; init; }

    public required SceneObject MercyDebugGroup { get; init; }

    public required SceneObject DeckDebugButton { get; init; }
}
