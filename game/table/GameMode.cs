/*
 * Gives each kind of table the same two steps, Enter and Quit, and the services they need. The
 * static properties look their object up again at each use, so they hold no state and work only
 * while the application and the scene's singletons exist.
 */
using KestRune.UI;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Sets a table up when the player arrives, and clears it when the player leaves. Every table scene has one.</summary>
public abstract class GameMode : SceneSingleton<GameMode>
{
    public abstract GameType Type { get; }

    protected static INavigation Navigation => BlackjackApplication.Navigation;

    protected static PlayerProfile PlayerProfile => Application.PlayerProfile;

    protected static GameSettings GameSettings => BlackjackApplication.GameSettings;

    protected static DailyChallengeManager DailyChallengeManager => Application.DailyChallengeManager;

    protected static BlackjackBasicStrategy BasicStrategy => Application.BasicStrategy;

    protected static SkinController SkinController => SkinController.Instance;

    protected static ChipsController ChipsController => ChipsController.Instance;

    /// <summary>
    /// Null when the application's table has no config or one of another type, so a mode that needs
    /// it has to check.
    /// </summary>
    protected static RegularGameTableConfig? TableConfig => Application.TableConfig as RegularGameTableConfig;

    protected static HapticFeedbackManager HapticFeedbackManager => Application.HapticFeedbackManager;

    protected static BlackjackAds BlackjackAds => Application.BlackjackAds;

    protected static QuestManager QuestManager => Application.QuestManager;

    static BlackjackApplication Application => BlackjackApplication.Instance;

    public abstract Task Quit();

    public abstract Task Enter(GameModeArgs args);
}
