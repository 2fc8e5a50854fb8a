/*
 * Builds the objects of the level-up screen, hands them to LevelUpRewardScreen and connects the
 * clicks. Parts come first, then the screen that requires them, then the handlers that call the
 * screen. Texts and pictures that depend on the level stay empty or provisional until the screen
 * loads, when it also decides which containers are active. Object names matter here, since the
 * clips of LevelUpMotion and several lookups find their parts by them. Most parts carry one place
 * for a wide window and one for a tall one.
 */
using Blackjack.Look;
using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>A screen without a frame: the medal, the words, what the level brings, and the buttons to take it.</summary>
static class LevelUpRewardScreenTemplate
{
    public static SceneObject Build(Style style)
    {
        var animator = new Animator(LevelUpMotion.Machine) { KeepState = true };
        var rays = Part("Rays", 250, 1200, 1200, Controls.New("Light", Gleams.Rays));
        // The rays are handed to the animation controller as its particles, and stay inactive
        // until then; the clip merely fades them.
        rays.Active = false;
        var questNews = QuestNews(style);

        // The top bar is hidden behind the veil, so the medal flies to a copy of its button.
        var questButton = TopBarTemplate.InPlaceOfQuests(Controls.New("QuestButton", style.Looks.IconButton, new() { Icon = "lock" }, Hidden()));
        // The table card's room and empty title are placeholders that the screen overwrites for
        // the table that opens. The challenge card is complete as it is.
        var (reward, table) = (Reward(style), Card(style, "NewTable", Tiles.Of(TableRoom.GardenRoom), "Text/LevelUp_NewTable", ""));
        var challenge = Card(style, "NewChallenge", Tiles.DailyChallenge, "Text/LevelUp_NowOpen", "Text/DailyChallenge");
        var (claim, twice) = (style.PrimaryButton("Claim", ""), style.QuietButton("DoubleChips", "", "video"));
        // Shares its place with the two reward buttons. The screen shows this one when the level
        // pays nothing, and those when it pays.
        var proceed = style.PrimaryButton("Continue", "Text/LevelUp_Continue").At(Flat.Middle, 0, 0, 360, 92);
        var rewardButtons = Flat.New("RewardButtons").Filling().With(Side(claim, -1), Side(twice, 1));
        var video = style.Quiet.Label("Text/LevelUp_WatchVideo", TextAlign.Middle)
            .InWide(Flat.Bottom, 0, -86, 860, 72).InTall(Flat.Top, 0, 92, 600, 80);
        // Names in quotes are what the clips look for, so a rename must be made in LevelUpMotion
        // too. Some effects need two nested objects: "Buttons" fades while "Choices" inside it
        // rises, so the video hint, which lies beside "Choices", fades in without moving.
        var parts = Flat.New("Parts").InWide(Flat.Middle, 0, 0, 1333, 1000).InTall(Flat.Middle, 0, 0, 666, 1185).With(
            Part("Pool", 690, 840, 500, Controls.New("Dark", style.Looks.Pool)),
            rays,
            Part("Medal", 234, 320, 320, Controls.New("Level", Medal.Look(style)), Controls.New("Gleam", Gleams.OverMedal)),
            Part("Words", 512, 640, 110, Controls.New("Title", style.Looks.Display, new() { Text = "Text/LevelUp_Title" }))
                .With(style.Rule().At(Flat.Bottom, 0, -19, 460, 12)),
            News().With(reward, table, challenge),
            questNews,
            Flat.New("Buttons", Hidden()).InWide(Flat.Top, 0, -778, 736, 92).InTall(Flat.Bottom, 0, 22, 625, 92)
                .With(Flat.New("Choices", new CanvasGroup()).Filling().With(rewardButtons, proceed), video));

        // Two lookups go by position: the first counter below the reward, and the second label
        // below the table card, which is its title after the caption. Another label placed before
        // the title would receive the table's name instead.
        var screen = new LevelUpRewardScreen
        {
            Transparent = true,
            rewardLabel = reward.GetBelow<CountedReward>()[0],
            x1RewardLabel = claim.Get<IShowsText>()!,
            x2RewardLabel = twice.Get<IShowsText>()!,
            levelLabel = parts.Find("Level")!.Get<ControlSkin>()!,
            newTableUnlockedName = table.GetBelow<Label>()[1],
            newTablePicture = table.Get<ControlSkin>()!,
            adButton = twice.Get<Button>()!,
            rewardGraphicContainer = reward,
            rewardButtonsContainer = rewardButtons,
            noRewardButtonsContainer = proceed,
            dcUnlockedContainer = challenge,
            newTableUnlockedContainer = table,
            watchAnAdContainer = video,
            sfxQuestLevelUp = GameSounds.Player("level-up-quests"),
            sfxCommonLevelUp = GameSounds.Player("level-up"),
            QuestLevelUpAnimator = MedalFlight(questNews.Find("QuestMedal")!, questButton, animator, rays),
        };
        claim.OnClick(screen.OnClickClaim);
        twice.OnClick(screen.OnClickDoubleChips);
        proceed.OnClick(screen.OnClickContinue);
        var likeness = questButton.Get<ControlSkin>()!;
        // The copy shows a lock until the medal lands, and only then the quest icon.
        screen.QuestLevelUpAnimator.OnMedalArriveAtDestination += () => likeness.Face = new() { Icon = "quest" };
        var veil = style.Veil();
        // Gives the veil an alpha that the entrance can raise from 0.
        veil.Add(Hidden());
        // The screen gets its animator from its own object, and the clips call methods of the
        // controller and the haptic adaptor by name, so all of them sit together on the root.
        var made = Flat.New("LevelUpReward", screen, screen.sfxCommonLevelUp, screen.sfxQuestLevelUp, screen.QuestLevelUpAnimator, animator);
        made.Add(new HapticFeedbackEngineEventAdaptor(HapticFeedbackProvider.Shared));

        // A click before the buttons are there jumps to the end, and presses nothing.
        var shield = Flat.New(ScreenMotions.Shield, new Picture(Color.Clear), new Button()).Filling()
            .OnClick(() => NavigationScreen.FinishAnimations(made));
        // The button's copy stays outside the zoomed parts, because it has to match its place in
        // the top bar. The shield comes last, to take the clicks until the Idle state switches it
        // off.
        return made.Filling().With(veil, Flat.New("Zoomed", new Zoomed()).Filling().With(parts), questButton, shield);
    }

    /// <summary>
    /// Makes a new group for every part, so that each can fade on its own.
    /// </summary>
    static CanvasGroup Hidden() => new() { Alpha = 0 };

    /// <summary>A part that fades in by itself, its middle that far below the upper edge.</summary>
    static SceneObject Part(string name, float below, float width, float height, params ReadOnlySpan<SceneObject> content)
    {
        foreach (var shown in content) shown.Filling();
        // Converts the middle into an offset of the upper edge: the medal, 320 high with its
        // middle at 234, gets 160 - 234 = -74, so it begins 74 below the top.
        return Flat.New(name, Hidden()).At(Flat.Top, 0, (height / 2) - below, width, height).With(content);
    }

    /// <summary>The reward and what has opened: side by side in a wide window, one below the other in a tall one.</summary>
    static SceneObject News()
    {
        var layout = new ColumnsLayout
        {
            Spacing = 16,
            TallSpacing = 8,
            Alignment = Flat.Top,
            ControlsWidth = true,
            ControlsHeight = true,
            ExpandsWidth = true,
        };
        return Flat.New("News", Hidden(), layout, new ColumnForEach())
            .InWide(Flat.Top, 0, -610, 736, 136).InTall(Flat.Top, 0, -606, 625, 440);
    }

    /// <summary>
    /// The side is -1 for left and 1 for right. In a wide window the middles lie 376 apart, which
    /// leaves a gap of 16 between buttons of 360 and fills the 736 of "Buttons"; in a tall one 318
    /// + 307 gives its 625.
    /// </summary>
    static SceneObject Side(SceneObject button, int side) =>
        button.InWide(Flat.Middle, 188 * side, 0, 360, 92, textSize: 36).InTall(Flat.Middle, 159 * side, 0, 307, 92, textSize: 32);

    static SceneObject Reward(Style style)
    {
        var chips = style.Amount("Chips", "").Stretched(Flat.Top, 48, 76);
        // The counter must be on the "Chips" object itself: there it finds the text that it
        // writes, and there the clip finds it.
        chips.Add(new CountedReward());
        return Flat.New("Reward", new LayoutElement { PreferredWidth = 1, MinHeight = 126, PreferredHeight = 136, TallHeight = 150 })
            .With((style.Quiet with { Size = 28 }).Label("Text/LevelUp_Reward", TextAlign.Middle, TextFlow.Label).Stretched(Flat.Top, 0, 40), chips);
    }

    /// <summary>A place that has opened: its picture at the left, two lines beside it.</summary>
    static SceneObject Card(Style style, string name, ControlLook picture, string caption, string title)
    {
        var words = Flat.New("Lines").Filling(right: 22).With(Flat.New("Larger", new Zoomed()).Filling().With(
            (style.Quiet with { Size = 23 }).Label(caption, flow: TextFlow.Label).Stretched(Flat.Middle, -28, 32),
            style.Heading.Label(title, flow: TextFlow.Label).Stretched(Flat.Middle, 17, 62)));
        // The lines start at 46 percent of the card's width and leave the left part to the
        // picture.
        words.Place().AnchorMin = new(0.46f, 0);
        var card = Controls.New(name, picture).With(words);
        // Asks for the same width of 1 as the reward does, so the layout can share the row out
        // evenly.
        card.Add(new LayoutElement { PreferredWidth = 1, MinHeight = 100, PreferredHeight = 190 });
        return card;
    }

    static SceneObject QuestNews(Style style)
    {
        var shine = Flat.New("Shine", new Picture(Color.White.Faded(0.3f)) { Touchable = false }).At(Flat.Middle, 0, 0, 16, 68);
        shine.Active = false;
        // The glass is 84 - 2 * 14 = 56 wide and masks the shine. At 40 from the middle the shine,
        // 16 wide, begins at 32 and so lies outside the glass's half of 28: it enters and leaves
        // unseen.
        var medal = Controls.New("QuestMedal", Tiles.Seal, new() { Icon = "quest" }, new CanvasGroup()).At(Flat.Middle, 0, 24, 84, 84)
            .With(Flat.New("Glass", new Mask()).Filling(14, 14, 14, 14).With(shine));
        medal.Transform.LocalScale = new(1.4f);
        var words = style.Heading.Label("Text/LevelUp_QuestsUnlocked", TextAlign.Middle).Stretched(Flat.Bottom, 0, 48);
        return Part("QuestNews", 708, 600, 190).With(medal, words);
    }

    /// <summary>
    /// Gives the controller what it moves. The target is an object without size in the middle of
    /// the button, so the medal's flight ends at the button's centre and not at a corner.
    /// </summary>
    static LevelUpScreenAnimationController MedalFlight(SceneObject medal, SceneObject button, Animator animator, SceneObject rays) => new()
    {
        medalRect = medal.Transform,
        medalCanvasGroup = medal.Get<CanvasGroup>()!,
        medalTargetRect = button.Add(Flat.New("Middle").At(Flat.Middle, 0, 0, 0, 0)).Transform,
        levelUpAnimator = animator,
        particles = rays,
        shine = medal.Find("Shine")!.Transform,
        shineMoveFromTo = new(-40, 40),
    };

    /// <summary>Makes the row as wide as a button for each thing that it shows.</summary>
    sealed class ColumnForEach : Component
    {
        protected override void OnStart()
        {
            var places = Get<TwoPlaces>()!;
            // Each column takes 360 and a gap of 16, with no gap after the last: two active
            // children give 2 * 376 - 16 = 736, three give 1112. Only the wide place changes,
            // since a tall window stacks them.
            places.Wide = places.Wide with { Width = (376 * Transform.Children.Count(static child => child.Object.Active)) - 16 };
        }
    }
}
