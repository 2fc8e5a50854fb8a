/*
 * Plays rounds at the regular table of a headless game and checks what the game screen shows:
 * hints, prompts, results, chips, shuffles and layout. Deal puts chosen cards on top of the shoe,
 * places a bet if there is none and starts the round; scripts passed to Headless.Play then act as
 * the player. Layout tests turn interface elements and things on the cloth into boxes in window
 * coordinates with AreaOf and AreaAround, so that the two kinds can be tested for overlap. Each
 * test gets its own game from xUnit.
 */
using System.Numerics;
using Blackjack;
using Engine;
using KestRune.UI;
using Tests.House;
using Xunit;

namespace Tests.Screens;

public sealed class GameScreenTests : IDisposable
{
    readonly PlayedGame game = new();

    HeadlessGame Headless => game.Headless;

    GameScreen Screen => Headless.Game.Scenes.FindFirst<GameScreen>()!;

    static BlackjackTableController Table => BlackjackTableController.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Only_a_hint_makes_a_decision_gold_and_it_ends_with_that_decision()
    {
        // The player holds a pair of Eights against an Ace and a Nine. The Ace brings up the
        // insurance question, which has to be answered before the hint.
        Deal(Rank.Eight, Rank.Ace, Rank.Eight, Rank.Nine, Rank.Eight, Rank.Eight);
        Assert.Empty(GoldButtons());
        Headless.Play("tap InsureNo\nwait 2");
        Assert.Empty(GoldButtons());
        Headless.Play("tap Hint\nwait 1");
        Assert.Equal(["Split"], GoldButtons());

        // Renewed, and left behind before the old one has faded.
        Screen.OnClickHint();
        Screen.OnClickStand();
        Headless.Play("wait 12\ntry Claim\nwait 3");
        Deal(Rank.Ten, Rank.Six, Rank.Ten, Rank.Ten);
        Assert.Empty(GoldButtons());
        // The halo is checked on its own, because GoldButtons looks at the skin of the button and
        // would miss a glow left behind.
        Assert.Equal(0, Screen.SplitHintEffect.Object.Find(HintMotion.Halo)!.Get<ControlSkin>()!.Alpha);
    }

    [Fact]
    public void A_hint_to_double_is_one_to_stand_when_it_is_too_late_to_double()
    {
        // Ace and Three become a soft 18 with the Four, against a Six. Doubling is the hint for
        // two such cards, but with three in hand the answer left is to stand.
        Deal(Rank.Ace, Rank.Six, Rank.Three, Rank.Ten, Rank.Four);
        Headless.Play("tap Hit\nwait 3\ntap Hint\nwait 1");
        Assert.Equal(["Stand"], GoldButtons());
    }

    [Fact]
    public void The_lobby_opens_as_soon_as_its_button_is_back_after_a_round()
    {
        Deal(Rank.Ten, Rank.Nine, Rank.Nine, Rank.Ten);
        // Both sides have 19. The taps are the whole check: the script has to find each button
        // usable at that moment.
        Headless.Play("tap Stand\nwait 1\ntap Lobby\ntap Close");
    }

    [Fact]
    public void Chips_that_arrive_in_a_round_can_double_its_bet()
    {
        // A bet of 25 out of 30 leaves 5, too little to double. The 500 that arrive in the round
        // must make the button usable.
        BlackjackApplication.Instance.PlayerProfile.SetDebugCredit(30);
        Deal(Rank.Six, Rank.Ten, Rank.Five, Rank.Ten);
        Assert.False(game.CanTap("Double"));
        BlackjackApplication.Instance.AddChips(500, RewardOption.None, visualize: false);
        Headless.Play("tap Double");
    }

    [Fact]
    public void Auto_ends_when_the_chips_are_too_few_for_the_same_bet()
    {
        var profile = BlackjackApplication.Instance.PlayerProfile;
        // A bet of 75 leaves 60. The player's 19 loses to 20, and 60 cannot cover another 75, so
        // auto play has to stop with no bet placed.
        profile.SetDebugCredit(135);
        RegularGameMode.Instance!.Game.ModifyDeckWithDebugCards([Rank.Ten, Rank.Ten, Rank.Nine, Rank.Ten]);
        RegularGameMode.Instance.Game.SetMercyDebugMode(MercyMechanic.DebugMode.ForceDisable);
        Headless.Play("tap Chip_50\ntap Chip_25\ntap AutoDeal\ntap Stand\nwait 10");
        Assert.Equal((60, 0, true), (profile.Credit, Table.DealBet, Table.WaitingForBet));
    }

    [Fact]
    public void The_words_of_a_result_never_mix_with_the_print_on_the_cloth()
    {
        var (band, words) = (Screen.WonGroup.Get<ControlSkin>()!, Screen.WonGroup.Find("Words")!.Get<CanvasGroup>()!);
        Screen.ShowWon(100);
        // The invisible state is added before the first frame and after the last, so that a sudden
        // appearance or disappearance also counts as a jump in the comparison of neighbours.
        List<(float Band, float Words)> seen = [(0, 0)];
        for (; Screen.WonGroup.Active; Headless.Frame()) seen.Add((band.Alpha, words.Alpha));
        seen.Add((0, 0));

        // At 60 frames a second the message lasts about 2 seconds, and it is fully visible after
        // one.
        Assert.Equal(2, seen.Count / 60.0, tolerance: 0.05);
        Assert.Equal((1, 1), seen[60]);
        // Words may be seen only on a nearly opaque band, which hides the print beneath them.
        Assert.All(seen, static shown => Assert.True(shown.Words < 0.1f || shown.Band > 0.8f, $"{shown}"));
        Assert.All(seen.Zip(seen.Skip(1)), static frames => Assert.InRange(frames.Second.Band - frames.First.Band, -0.4f, 0.4f));
    }

    [Fact]
    public void The_prompt_for_a_bet_comes_when_the_cleared_chips_have_gone_and_not_over_a_new_bet()
    {
        Headless.Play("tap Chip_25\nwait 1\ntap Clear");
        Assert.False(Screen.WaitingForBetGroup.Active);
        game.Run(0.4);
        Assert.True(Screen.WaitingForBetGroup.Active);
        // Clearing sets the prompt on its way; a bet placed before it arrives must keep it away.
        Headless.Play("tap Chip_25\ntap Clear\ntap Chip_5\ntap Deal\nwait 1");
        Assert.False(Screen.WaitingForBetGroup.Active);
    }

    [Fact]
    public void Ace_and_ten_after_a_split_are_no_blackjack_for_the_ads()
    {
        // The two Aces are split and each receives a King. That makes 21 with two cards, yet it
        // must not be reported as a blackjack.
        Deal(Rank.Ace, Rank.Six, Rank.Ace, Rank.Ten, Rank.King, Rank.King);
        Headless.Play("tap Split\nwait 3");
        Assert.Contains(Table.GetAllPlayersHandViews(), static view => view.Hand.Score == 21);
        Assert.False(Table.CurrentAdConditions().Blackjack);
    }

    [Fact]
    public void Insurance_that_cannot_be_paid_leaves_no_chips_on_the_cloth()
    {
        Deal(Rank.Ten, Rank.Ace, Rank.Nine, Rank.Seven);
        // The credit is emptied after the bet is placed, so the insurance is offered but cannot be
        // paid.
        BlackjackApplication.Instance.PlayerProfile.SetDebugCredit(0);
        Headless.Play("tap InsureYes\nwait 3");
        Assert.True(Table.WaitingForPlayerTurn);
        Assert.Equal(0, Headless.Game.Scenes.Find("InsuranceChips")!.Transform.ChildCount);
    }

    [Fact]
    public void Shuffles_that_overlap_leave_everything_in_its_place()
    {
        var scenes = Headless.Game.Scenes;
        Transform[] things = [scenes.FindFirst<Shuffler>()!.Transform, scenes.FindFirst<YellowCard>()!.Transform, scenes.Find("ShoeCards")!.Transform];
        // Parents are compared too, since a thing hung under another one could have the same local
        // position and still be in the wrong place.
        var before = Array.ConvertAll(things, static thing => (thing.Parent, thing.LocalPosition));
        DebugController.Instance.PlayShuffleAnimation();
        game.Run(1);
        // The second shuffle starts one second into the first, and the third joins it at once.
        DebugController.Instance.PlayShuffleAnimation();
        Table.CreateShuffleAction().Execute();
        game.Run(5);
        Assert.Equal(before, Array.ConvertAll(things, static thing => (thing.Parent, thing.LocalPosition)));
        Assert.False(Table.IsShuffling);
    }

    [Theory]
    [InlineData(1600, 1000)]
    [InlineData(540, 960)]
    public void Cards_to_shuffle_leave_the_shoe_as_they_lay_pass_above_its_walls_and_come_back_so(int width, int height)
    {
        Headless.Resize(width, height);
        game.Run(1);
        var scenes = Headless.Game.Scenes;
        var shoe = scenes.Find("Shoe")!.Transform;
        // One corner of the card lying in the shoe serves as the reference for where the shuffled
        // cards start and end.
        var cornerInShoe = scenes.Find("NextCard")!.Get<MeshRenderer>()!.Parts[0].Positions[0];
        var distances = new List<float>();
        DebugController.Instance.PlayShuffleAnimation();
        // The body runs before the first frame, so the first distance is that of the starting
        // position. If no shuffle were under way, the list would stay empty and its first element
        // would fail the test.
        for (; Table.IsShuffling; Headless.Frame())
        {
            var cards = scenes.FindFirst<Shuffler>()!.Object.GetBelow<CardView>(alsoInactive: false).Select(static card => card.Transform).ToArray();
            distances.Add(cards.Min(card => Vector3.Distance(shoe.ToLocal(card.ToWorld(new(0.0315f, 0, 0.044f))), cornerInShoe)));
            foreach (var card in cards)
            {
                // Walks along both long edges of the card. The bound lies a little past 0.044 so
                // that rounding does not drop the last point.
                for (var along = -0.044f; along < 0.045f; along += 0.004f)
                {
                    foreach (var across in new[] { -0.0315f, 0.0315f })
                    {
                        var place = shoe.ToLocal(card.ToWorld(new(across, 0, along)));
                        // The walls stand on both sides of the shoe, hence the absolute X. A point
                        // above 0.0595 clears them.
                        var wall = MathF.Abs(place.X) is > 0.0405f and < 0.0463f && place is { Y: < 0.0595f, Z: > -0.068f and < 0.012f };
                        Assert.False(wall, $"{place} is in a wall.");
                    }
                }
            }
        }

        Assert.InRange(distances[0], 0, 0.004f);
        Assert.InRange(distances[^1], 0, 0.004f);
    }

    [Fact]
    public void At_every_shape_the_question_is_whole_and_nothing_covers_a_card_a_chip_or_a_total()
    {
        // Twenty chips of 5 make a bet of 100 and a crowded cloth. Deal finds this bet and adds
        // none of its own.
        Headless.Play(string.Join('\n', Enumerable.Repeat("tap Chip_5", 20)));
        Deal(Rank.Eight, Rank.Ace, Rank.Eight, Rank.Seven);
        AtEveryShape(() => Assert.InRange(AreaOf("Question").X, 0, Headless.Game.Screen.Size.X));

        Headless.Play("tap InsureNo\nwait 6");
        // The hint and the lost message are forced on together, so that one pass over the shapes
        // tests both.
        Screen.HintTooltip.SetTooltipsActive(true);
        Screen.LostGroup.Active = true;
        AtEveryShape(() =>
        {
            var scenes = Headless.Game.Scenes;
            var cards = scenes.All<CardView>().Select(card => AreaAround(card, new(0.031f, 0, 0.042f)));
            var chips = scenes.All<ChipStack>().SelectMany(static stack => stack.Chips).Select(chip => AreaAround(chip, new(0.02f, 0, 0.02f)));
            var totals = scenes.All<ValueLabel>().Select(total => AreaAround(total, new(0.012f, 0, 0.006f)));
            foreach (var name in new[] { "Level", "HintTooltip", "Lost", "Split", "Hit" })
            {
                var covered = cards.Concat(chips).Concat(totals).Count(area => area.Shared(AreaOf(name)) is { Width: > 0, Height: > 0 });
                Assert.True(covered == 0, $"{name} covers {covered} at {Headless.Game.Screen.Size}.");
            }
        });
    }

    /// <summary>
    /// Ten hits bring the first hand to 12 cards worth 19, seven Twos and five Aces. After the
    /// split one hand stands and the other grows from 2 to 7. In the last case the dealer's eight
    /// listed Twos make 16, so a ninth card is drawn from the rest of the shoe.
    /// </summary>
    [Theory]
    [InlineData("2 6 2 10 2 2 2 2 2 A A A A A", 12, "", 10)]
    [InlineData("2 6 2 10 10 A A A A 2 2", 7, "tap Split\ntap Stand", 5)]
    [InlineData("10 2 9 2 2 2 2 2 2 2", 9, "tap Stand", 0)]
    public void A_long_hand_stays_in_a_tall_window_and_off_the_shoe(string cards, int longest, string moves, int hits)
    {
        Headless.Resize(540, 960);
        game.Run(0.1);
        Deal([.. cards.Split(' ').Select(static card => card.ToRank())]);
        Headless.Play(moves + string.Concat(Enumerable.Repeat("\ntap Hit", hits)));
        var hands = Headless.Game.Scenes.All<HandView>();
        // Waits up to 10 seconds for the last card to be dealt; the pause after it lets the cards
        // settle before they are measured.
        for (var waited = 0; waited < 20 && hands.Max(static hand => hand.Cards.Count) < longest; waited++) game.Run(0.5);
        game.Run(0.7);

        var shoe = Headless.Game.Scenes.Find("Shoe")!.Transform;
        Assert.Equal(longest, hands.Max(static hand => hand.Cards.Count));
        Assert.All(hands.SelectMany(static hand => hand.Cards), card =>
        {
            var seen = AreaAround(card, new(0.031f, 0, 0.042f));
            Assert.True(seen.X >= 0 && seen.Right <= 540, $"{card.Card} is at {seen}.");
            // The right edge of the card is taken into the shoe's own space, where the limits for
            // the area beneath it are fixed.
            var edge = shoe.ToLocal(card.Transform.Position + new Vector3(0.031f, 0, 0));
            Assert.False(edge is { X: > -0.04f, Z: < 0.06f }, $"{card.Card} is below the shoe.");
        });
    }

    [Fact]
    public void Every_button_of_every_screen_is_felt()
    {
        var buttons = ScreensTests.AllTemplates().SelectMany(static template => template.GetBelow<Button>());
        Assert.All(buttons, static button => Assert.NotNull(button.Get<HapticFeedbackEngineButtonAdapter>()));
        Assert.Same(BlackjackApplication.Instance.HapticFeedbackManager, HapticFeedbackProvider.Shared.HapticFeedbackManager);
    }

    [Fact]
    public void Leaving_warns_of_the_stake_only_while_one_is_on_the_table()
    {
        Headless.Play("key Escape\nwait 1\nexpect Text Your seat will be waiting for you.\ntap No\nwait 1");
        Deal(Rank.Ten, Rank.Six, Rank.Nine, Rank.Ten);
        Headless.Play("key Escape\nwait 1\nexpect Text If you close the game before this round ends, you lose your bet.");
    }

    [Fact]
    public void A_toast_is_seen_and_goes_by_itself()
    {
        Tooltip.Instance.Show("Copied");
        Headless.Play("wait 1\nexpect Toast Copied\nwait 3");
        Assert.Empty(Headless.Game.Scenes.All<TooltipView>());
    }

    /// <summary>
    /// Cards are given in dealing order: player, dealer, player, dealer, then those drawn later. A
    /// bet already on the table is kept. The wait lets the deal finish before the test goes on.
    /// </summary>
    void Deal(params Rank[] cards)
    {
        RegularGameMode.Instance!.Game.ModifyDeckWithDebugCards(cards);
        if (Table.DealBet == 0) Headless.Play("tap Chip_25");
        Headless.Play("tap Deal\nwait 4");
    }

    string[] GoldButtons() =>
    [
        .. Screen.Buttons.Values
            .Where(button => button.Active && button.Get<ControlSkin>()!.Look == Headless.Game.Style.Looks.PrimaryButton)
            .Select(static button => button.Name),
    ];

    void AtEveryShape(Action check)
    {
        foreach (var (width, height) in new[] { (1600, 1000), (1250, 1000), (1000, 1000), (960, 1030), (768, 1024), (540, 960) })
        {
            Headless.Resize(width, height);
            game.Run(0.3);
            check();
        }
    }

    Box AreaOf(string name)
    {
        var corners = new Vector3[4];
        Screen.Object.Find(name)!.Place().GetWorldCorners(corners);
        // Corners 0 and 2 lie diagonally opposite, which is enough to span the box.
        return Between(corners[0], corners[2]);
    }

    /// <summary>Where the window shows the cloth that far around a thing.</summary>
    Box AreaAround(Component thing, Vector3 reach)
    {
        var window = Headless.Game.Screen.Size;
        var camera = CameraModeSwitcher.Instance.Get<Camera>()!;
        // Greater Z lies lower in the window, so the corner with negative X and positive Z is the
        // low left one.
        return Between(Seen(reach with { X = -reach.X }), Seen(reach with { Z = -reach.Z }));

        // The camera gives fractions of the window: 0.5 and 0.25 in a window of 540 by 960 become
        // 270 and 240. The factor 0 drops the depth.
        Vector3 Seen(Vector3 corner) => camera.ToWindow(thing.Transform.Position + corner, window.X / window.Y) * new Vector3(window, 0);
    }

    static Box Between(Vector3 low, Vector3 high) => new(low.X, low.Y, high.X - low.X, high.Y - low.Y);
}
