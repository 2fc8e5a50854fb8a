using KestRune.UI;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Would point the player to another table after a round. It shows nothing yet.</summary>
public sealed class TableBannerManager : SceneSingleton<TableBannerManager>
{
    public void Initialize(INavigation navigation, DailyChallengeManager dailyChallengeManager)
    {
    }

    public void HandlePlayBanner()
    {
    }
}
