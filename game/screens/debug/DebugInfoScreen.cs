using Engine;
using KestRune;
using KestRune.UI;
using KestRune.UI.DebugElements;
using Kestrune.Popups;

namespace Blackjack;

/// <summary>
/// The developers' panel. Anybody who finds it sees the ids that support asks for; the cheats, which are in
/// DebugInfoScreen.Cheats.cs, are there only while the server allows them.
/// </summary>
public sealed partial class DebugInfoScreen : UIScreen<EmptyIntent>
{
    const int TokenLettersShown = 4;

    public required ScrollView scrollRect;
    public required DebugRowList listView;
    public required DebugRowList cheatsListView;
    public required IShowsText cheatsLabel;

    /// <summary>All that is hidden outside debug mode.</summary>
    public required SceneObject cheats;

    static GameServerClient Server => SDK.GameServer;

    public static string GetDebugCheatsLabelText() => Server.DebugMode ? "Debug Mode Enabled" : "Request Debug Cheats";

    public void OnEditAppStartCountInputField(string text) => SetCounter(text, PopupManagerDebugHelper.SetAppStartCount);

    public void OnEditIdfaAppStartCountInputField(string text) => SetCounter(text, PopupManagerDebugHelper.SetIdfaAppStartCount);

    public void OnEditGameStartCountInputField(string text) => SetCounter(text, PopupManagerDebugHelper.SetGameStartCount);

    /// <summary>A field can end its editing while the screen is leaving or covered, and must not close another one then.</summary>
    public override void Close()
    {
        if (Navigation.Stack is [.., var top] && top == this) base.Close();
    }

    /// <summary>The deck screens have some of the same switches.</summary>
    public override void OnResume()
    {
        base.OnResume();
        Refresh();
    }

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        Refresh();
        StartRoutine(ScrollToTop());
    }

    static List<IElementModel> Identifiers() =>
    [
        DebugRow.Value("IDFA:\n{0}", IDFAHelper.Get(), SayCopied),
        DebugRow.Value("IDFV:\n{0}", Game.Device.UniqueId, SayCopied),
        DebugRow.Value("ExternalId:\n{0}", Server.ExternalId, SayCopied),
        DebugRow.Value("InstallId:\n{0}", Server.InstallId, SayCopied),
        DebugRow.Text($"Token:\n{Masked(Server.Token())}"),
    ];

    static void SayCopied() => Tooltip.Instance.Show("Copied!");

    static string Masked(string token) => token[Math.Max(0, token.Length - TokenLettersShown)..].PadLeft(token.Length, '*');

    void SetCounter(string text, Action<int> set)
    {
        if (this.Exists() && DebugInput.Count(text) is { } count) set(count);
    }

    void Refresh()
    {
        listView.SetItems(Identifiers());
        cheatsLabel.Text = GetDebugCheatsLabelText();
        cheats.Active = Server.DebugMode;
        cheatsListView.SetItems(Server.DebugMode ? Cheats() : []);
    }

    IEnumerator<Wait?> ScrollToTop()
    {
        // By then the rows have their sizes.
        yield return null;
        yield return null;
        scrollRect.NormalizedPosition = new(0, 1);
    }
}
