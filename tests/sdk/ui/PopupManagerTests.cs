using Engine;
using Kestrune.Popups;
using Xunit;

namespace KestRune.Tests;

public sealed class PopupManagerTests : IDisposable
{
    const string Config = """
        { "popups": {
          "order": ["Second", "Nobody", "First", "Second"],
          "triggers": {
            "First": { "conditions": [{ "app_starts": [1], "game_starts": [0, 3] }] },
            "Second": { "conditions": [null, { "app_starts": [9] }, { "app_starts": [1], "game_starts": [0] }] },
            "Broken": { } } } }
        """;

    readonly HeadlessGame game = HeadlessGame.Start();
    readonly List<string> shown = [];

    public PopupManagerTests() => SDK.RemoteConfig.SetLocalOverrides(Config);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Those_that_are_due_come_one_after_another_in_the_configured_order()
    {
        var manager = Register("First", "Second", "Broken");
        manager.IncrementAppStartCount();
        manager.IncrementAppStartCount();
        var walk = manager.ShowPopups("App_Start");
        Assert.Equal(["Second"], shown);
        game.Run(3);
        Assert.True(walk.IsCompletedSuccessfully);
        Assert.Equal(["Second", "First", "Second"], shown);

        shown.Clear();
        for (var round = 1; round <= 4; round++)
        {
            manager.IncrementGameStartCount();
            manager.ShowPopups("Game_Start").Forget();
            game.Run(1);
        }

        Assert.Equal(["First"], shown);
    }

    [Fact]
    public void Starts_are_counted_from_run_to_run()
    {
        Register("First", "Broken").IncrementAppStartCount();
        PopupManager.Instance = null!;
        Register("First", "Broken").IncrementAppStartCount();
        Assert.Equal("""{"First":2,"Broken":0}""", game.Game.Settings.GetText("KRN_PopupManager_AppStartCount"));
    }

    PopupManager Register(params string[] names)
    {
        foreach (var name in names) PopupManager.Instance.RegisterPopup(new Note(name, shown));
        return PopupManager.Instance;
    }

    sealed class Note(string name, List<string> shown) : Popup
    {
        public override string Name => name;

        public override Task Show(string source)
        {
            shown.Add(name);
            return RunningGame.Current.Clock.Delay(500);
        }
    }
}
