using Engine;
using KestRune.UI;

namespace Blackjack.Lobby;

/// <summary>Where the player picks a table: the regular ones in a carousel, the daily challenge beside it.</summary>
public sealed class LobbyScreen : UIScreen<LobbyScreenIntent>
{
    public required LobbyTileListView tileListView;
    public required DailyChallengeTileCell dailyChallengeTile;
    public required PageView scrollSnap;

    static BlackjackApplication Application => BlackjackApplication.Instance;

    public void OnTableClicked(TableConfig tableConfig)
    {
        // A message can open the lobby above a running round, to which the player then goes back.
        if (BlackjackApplication.IsInRound)
        {
            Close();
            BlackjackApplication.Refuse(Localization.Text.FinishRoundFirst);
            return;
        }

        Application.GoToTable(tableConfig, new() { Source = "Lobby" }).Forget();
        Close();
    }

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        BlackjackAnalytics.Instance.LogLobbyScreenShown();
        Initialize();
    }

    void Initialize()
    {
        // Each read makes new table objects, so marking one here changes nothing elsewhere.
        var tables = (BlackjackConfig.TableConfigs ?? []).OrderBy(static table => table.Position).ToList();
        if (Intent.Unlocking && tables.Find(table => table.Position == Intent.Position) is { } unlocked) unlocked.Unlocking = true;
        var position = Intent.Position ?? tables.Find(static table => table.TableId == Application.PlayerProfile.LastPlayedTableId)?.Position ?? 1;

        foreach (var page in scrollSnap.RemoveAllPages()) page.Destroy();
        tileListView.SetItems(tables);
        foreach (var cell in tileListView.Cells) cell.Clicked += OnTableClicked;
        scrollSnap.GoToPage(tables.Count(table => table.Position < position), animated: false);
        ShowDailyChallenge(Application.DailyChallengeManager);
    }

    void ShowDailyChallenge(DailyChallengeManager challenge)
    {
        dailyChallengeTile.Object.Active = challenge is { DcOn: true, DailyChallengeTableConfig: not null };
        if (challenge.DailyChallengeTableConfig is not { } table) return;
        dailyChallengeTile.SetModel(0, table);
        dailyChallengeTile.Clicked += OnTableClicked;
    }
}
