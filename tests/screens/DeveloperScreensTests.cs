/*
 * Drives the hidden developer screens of a headless game by tapping controls by name, then checks
 * the profile, the shoe, the toasts and the logged errors. OpenCheats starts a game whose server
 * switches debug mode on, whereas the first test starts a plain one to see what an ordinary player
 * gets. Tap and Enter work the controls, TakeToast reads a message and clears it away, and
 * ExpectShoe compares the next cards to be dealt. Each test has to create the game before it uses
 * any of these helpers.
 */
using Blackjack;
using Engine;
using KestRune;
using KestRune.HapticFeedback;
using KestRune.UI;
using Xunit;
using static Rank;

namespace Tests.Screens;

public sealed class DeveloperScreensTests : IDisposable
{
    /// <summary>
    /// Ranks are numbered from Ace as 0 to King as 12, so 9 is Ten, 5 is Six and 4 is Five. The
    /// name lists the player's cards, the dealer's cards and the cards to follow.
    /// </summary>
    const string OneState = """
        [{"Name":"Ace Ten | Six King | Five","FirstPlayerCard":0,"SecondPlayerCard":9,"FirstDealerCard":5,"SecondDealerCard":12,"NextCards":[4]}]
        """;

    /// <summary>
    /// Set by each test, because the way the game is started differs between them; Dispose relies
    /// on it.
    /// </summary>
    PlayedGame game = null!;

    static BlackjackApplication Application => BlackjackApplication.Instance;

    static PlayerProfile Profile => Application.PlayerProfile;

    static BlackjackGame Rules => RegularGameMode.Instance!.Game;

    RunningGame Running => game.Headless.Game;

    IEnumerable<string> Errors => game.Headless.Errors();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_player_who_finds_the_hidden_door_sees_ids_but_neither_cheats_nor_the_token()
    {
        game = new();
        DebugInfoScreen.DebugDeckEnabled = true;
        // Seven taps on Version are not enough to leave the settings; the eighth, below, opens the
        // door.
        Tap("Settings Version Version Version Version Version Version Version");
        Assert.IsType<SettingsScreen>(game.Navigation.Stack[^1]);
        Tap("Version InstallId");
        Assert.Equal("Copied!", TakeToast());
        Tap("Token");
        // Tapping the token copies nothing: the clipboard still holds the id from the step before.
        Assert.Equal(SDK.GameServer.InstallId, Running.Device.Clipboard.Text);
        var token = SDK.GameServer.Token();
        // All but the last four characters are masked, so a token abcdefgh would read ****efgh.
        Assert.Equal($"Token:\n{new string('*', token.Length - 4)}{token[^4..]}", Running.Canvases.TextOf("Token"));
        string[] forTesters = ["Logging", "AppStartCount", "DeckDebug", "LogConsole"];
        // A control passes whether it is missing from the scene or present but hidden.
        Assert.All(forTesters, name => Assert.False(Running.Scenes.Find(name) is { ActiveInTree: true }));
    }

    [Fact]
    public void Composed_cards_are_dealt_in_turn_and_can_be_kept_passed_on_and_deleted()
    {
        OpenCheats();
        // Three cards give the player Ace and Ten but the dealer just a Six, so saving is refused.
        // The entered cards stay, and King and Five below complete them.
        Tap("DeckModifier Close DeckDebug Ace Ten Six SaveState");
        Assert.Equal("Dealer should have 2 cards", TakeToast());
        Tap("King Five SaveState Apply");
        // Cards are composed hand by hand but dealt in turn, which puts the dealer's Six between
        // the player's Ace and Ten.
        ExpectShoe(Ace, Six, Ten, King, Five);

        // The state was saved before the restart and must be offered again afterwards.
        game.KillAndRestart();
        Tap("DeckDebug States OpenStatesInsteadOfDeckModifierWindow SaveCustomStatesToClipboard AceTenSixKingFive");
        ExpectShoe(Ace, Six, Ten, King, Five);
        Assert.Equal(OneState, Running.Device.Clipboard.Text);

        // The total that the list starts on can be picked like any other.
        Tap("DeckDebug WinScore 2");
        // The player gets two Aces, worth 2 when each counts as one. The dealer gets Jack and Two,
        // and the Jack that follows takes that hand to 22.
        ExpectShoe(Ace, Jack, Ace, Two, Jack);

        Tap("DeckDebug OpenDebugStateModifier Two Two Two Two SaveState Close DeleteChosenState");
        Assert.NotNull(Running.Scenes.Find("TwoTwoTwoTwo"));
        Running.Scenes.All<DropDown>().Single(static list => list.Options.Count == 2).Value = 0;
        Tap("DeleteChosenState");
        // The name ends in an empty third part because this state has no cards to follow.
        Assert.Equal("Two Two | Two Two | ", Assert.Single(DebugStatesSaver.Instance.DebugStates).Name);
        Tap("LoadCustomStatesFromClipboard");
        // Loading replaces the list: the state with the four Twos is gone, not joined by the
        // loaded one.
        Assert.Equal(OneState, DebugStatesSaver.Instance.SaveStateToString());
        Assert.Empty(Errors);
    }

    [Fact]
    public void Nonsense_is_refused_with_a_toast_and_changes_nothing()
    {
        OpenCheats();
        var before = (Profile.Credit, Profile.Level, Profile.OverrideXpReward, Profile.UnclaimedReward);
        (string Field, string Text)[] entries =
        [
            ("SetCredits", ""), ("SetCredits", "-5"), ("SetCredits", "99999999999999999999"), ("SetLevel", "0"), ("SetLevel", "100000"),
            ("OverrideXPForBetmin100xp", "99"), ("GetReward", "-"), ("GetReward", "3000000000"), ("GameStartCount", "-1"),
        ];
        // The entries include an empty text, a lone sign, a number beyond 64 bits, one beyond 32
        // bits for the reward, and values just outside a limit, such as 99 where 100 is the least.
        foreach (var (field, text) in entries)
        {
            Enter(field, text);
            Assert.StartsWith("Enter a number", TakeToast(), StringComparison.Ordinal);
        }

        Assert.Equal(before, (Profile.Credit, Profile.Level, Profile.OverrideXpReward, Profile.UnclaimedReward));

        DebugStatesSaver.Instance.LoadStatesFromString(OneState);
        Tap("OpenDeckStates");
        // Replacing 12 by 13 gives a rank past the King. The padded text is still valid JSON and
        // is refused for its length alone.
        string[] clipboards = ["", "null", "cards", "{}", "[null]", "[{}]", OneState.Replace("12", "13"), OneState.PadRight(70_000)];
        foreach (var text in clipboards)
        {
            Running.Device.Clipboard.Text = text;
            Tap("LoadCustomStatesFromClipboard");
            Assert.Equal("The clipboard holds no list of states", TakeToast());
            Assert.Equal(OneState, DebugStatesSaver.Instance.SaveStateToString());
        }

        // A state needs at least four cards, two for each hand, so three are too few and the
        // screen stays open.
        Rules.Deck.Cards.RemoveRange(3, Rules.Deck.Cards.Count - 3);
        Tap("Blackjack");
        Assert.Equal("The shoe has only 3 cards left", TakeToast());
        Assert.IsType<DebugDeckStatesScreen>(game.Navigation.Stack[^1]);
    }

    [Fact]
    public void The_cheats_do_what_they_say()
    {
        OpenCheats();
        Tap("OpenDeckStates OpenDebugStateModifier ForceDisableMercy Close Close");
        game.Run(1);
        Assert.True(IsOn("ForceDisableMercy"));
        Tap("ForceEnableMercy");
        Assert.True(Rules.MercyMechanic.Activated);
        // The two mercy switches exclude each other: turning one on turns the other off.
        Assert.False(IsOn("ForceDisableMercy"));

        Tap("Logging LOGLEVEL");
        Assert.Equal("LOG LEVEL: Info", Running.Canvases.TextOf("LOGLEVEL"));
        Tap("LOGLEVEL LOGLEVEL ThrowTestException OpenLogConsole");
        Assert.StartsWith("This is test Exception", Running.Canvases.TextOf("LogLines"), StringComparison.Ordinal);
        Tap("Close Dcwin Failure");
        Assert.Equal(HapticType.Failure, Application.HapticFeedbackManager.PlacementConfigs[1].ImpactType);

        Enter("OverrideXPForBetmin100xp", "400");
        // The profile does not keep the number as typed: 400 becomes 100.
        Assert.Equal(100, Profile.OverrideXpReward);
        Enter("SetCredits", "5000000000");
        Tap("DoubleReward");
        Enter("GetReward", "500");
        game.Run(6);
        // The reward of 500 is doubled, which adds 1,000 to the 5,000,000,000 set before. The sum
        // also needs more than 32 bits.
        Assert.Equal(5_000_001_000, Profile.Credit);
        Assert.IsType<GameScreen>(Assert.Single(game.Navigation.Stack));

        // The back key leaves what was typed unused, and closes one screen only.
        Tap("Settings Version GetReward");
        Running.Input.Type("7");
        game.Headless.Play("wait 0.1\nkey Escape\nwait 3");
        Assert.Equal(5_000_001_000, Profile.Credit);
        Assert.Single(game.Navigation.Stack);
        Assert.Equal(["This is test Exception"], Errors);
    }

    [Fact]
    public void A_far_level_is_reached_after_a_few_popups_and_its_quests_can_be_edited()
    {
        OpenCheats();
        Enter("SetLevel", "20");
        Tap("Claim Claim Claim OpenQuestsEditor");
        Assert.Equal((20, 0), (Profile.Level, Profile.UnclaimedReward));

        var quest = Application.QuestManager.Quests[0];
        Enter("ChangeCurrentValue", $"{quest.Config.TargetValue}");
        Assert.True(quest.IsRewardDue);
        Tap("ResetQuest");
        Assert.Equal(0, quest.State.CurrentValue);

        var credit = Profile.Credit;
        Tap("CompleteQuest ResetAllQuestsProgressDeletesAllocation");
        // Credit was read after the level rewards were claimed, so the difference is this quest's
        // reward alone, paid although its allocation is deleted.
        Assert.Equal(credit + quest.Config.CoinsReward, Profile.Credit);
        Tap("CompleteQuest");
        Assert.NotSame(quest, Application.QuestManager.Quests[0]);
        Assert.True(Application.QuestManager.Quests[0].IsRewardDue);
        Assert.Single(Running.Scenes.All<Platform.LogConsole>());
        Assert.Empty(Errors);
    }

    [Fact]
    public void The_challenge_has_no_shoe_to_set_but_forced_mercy_waits_for_the_next_table()
    {
        OpenCheats();
        Profile.Level = 10;
        Application.GoToDailyChallenge(new()).Forget();
        game.Run(4);
        game.Navigation.Push<DebugInfoScreen>();
        Tap("ForceEnableMercy ShowShuffleAnimation OpenDeckStates Blackjack");
        // The shuffle and the choice of cards are refused here. Forcing mercy logs no error and
        // takes effect at the regular table below.
        Assert.Equal(["Only between two rounds at a regular table", "Cards can be set only at a regular table"], Errors);
        Assert.IsType<DebugDeckStatesScreen>(game.Navigation.Stack[^1]);

        Application.GoToLastPlayedTable().Forget();
        game.Run(2);
        Assert.True(Rules.MercyMechanic.Activated);
    }

    void OpenCheats()
    {
        // Debug mode has to be in the server's first answer, hence the callback at construction.
        // One tap on Version is then enough.
        game = new(prepare: static game => game.Server.InitCalls.SwitchDebugModeOn());
        Tap("Settings Version");
    }

    /// <summary>
    /// Names are split at spaces, so a control with a space in its name cannot be tapped this way.
    /// </summary>
    void Tap(string controls) => game.Headless.Play(string.Concat(controls.Split(' ').Select(static name => $"tap {name}\n")) + "wait 0.1");

    /// <summary>
    /// Tapping must select the field, as the text is put into whatever input is selected. It
    /// replaces the old content, and Enter confirms it.
    /// </summary>
    void Enter(string field, string text)
    {
        Tap(field);
        ((TextInput)Running.Canvases.Selected!).Text = text;
        game.Headless.Play("key Enter\nwait 0.1");
    }

    /// <summary>
    /// Single throws if no toggle or more than one has this name, so screens that repeat a switch
    /// must be closed first.
    /// </summary>
    bool IsOn(string name) => Running.Scenes.All<Toggle>().Single(toggle => toggle.Object.Name == name).IsOn;

    string? TakeToast()
    {
        var text = Running.Canvases.TextOf("Toast");
        // Old toasts are removed so that the next call cannot read the same message again. The
        // copy keeps the loop independent of the objects being destroyed.
        foreach (var toast in Running.Scenes.All<TooltipView>().ToArray()) toast.Object.Destroy();
        return text;
    }

    /// <summary>
    /// Compares just as many cards as are given, and expects the developer screens to have closed
    /// by themselves.
    /// </summary>
    void ExpectShoe(params Rank[] ranks)
    {
        Assert.Equal(ranks, Rules.Deck.Cards.Take(ranks.Length).Select(static card => card.Rank));
        Assert.IsType<GameScreen>(Assert.Single(game.Navigation.Stack));
    }
}
