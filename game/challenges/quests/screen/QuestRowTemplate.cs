/*
 * Builds the two objects behind a quest in the list: an empty placeholder that the layout
 * arranges, and the visible row that is moved to it. Build makes the labels, slider, reward and
 * chips first, because the same instances go both into the tree of objects and into the QuestView
 * that drives them. Part names come from QuestRowMotion, whose clips look for them. Parts that a
 * clip brings in later are made with an alpha of 0.
 */
using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>A row of the list of quests. The reward stands on the left, so that its chips cross no title on their way.</summary>
static class QuestRowTemplate
{
    const int ChipCount = 5;
    const float ChipSize = 52;
    const float BarHeight = 13;
    const float WordsHeight = 74;

    /// <summary>Above the balance, which is above every screen while it is paid into.</summary>
    const int FlightOrder = TopBarTemplate.LiftedOrder + 100;

    /// <summary>
    /// Draws nothing and gives only the height, 104 in the wide layout and 117 in the tall one. The
    /// row takes over the size that the layout makes of it.
    /// </summary>
    public static SceneObject Placeholder() => Flat.New("QuestTarget", new QuestTarget()).Sized(0, 104).TallHeight(117);

    public static SceneObject Build(Style style, QuestsAnimationConfig config)
    {
        var title = new Label(new TextFormat(style.Body) { Size = 30, Flow = TextFlow.Label, Place = TextPlace.Middle, Leading = 1.05f });
        var count = new Label(new TextFormat(style.Number) { Size = 24, Color = style.QuietText, Place = TextPlace.Middle });
        var slider = new Slider();
        var amount = new Label(new TextFormat(style.Level) { Align = TextAlign.Middle, Place = TextPlace.Middle, SmallestSize = 12 });
        // The amount has a canvas group of its own inside the Reward group, so that QuestView can
        // fade the number while the chip beside it stays.
        var reward = Flat.New("Amount", amount, new CanvasGroup()).InWide(Flat.Left, 78, 0, 92, 40, 27).InTall(Flat.Left, 10, -32, 84, 38, 24);
        var chips = Enumerable.Range(0, ChipCount).Select(FlyingChip).ToList();
        // The order of this canvas counts only while QuestView lets it override, which it does
        // during the flight. At other times the chips are sorted with their row.
        var flight = AtChip(Flat.New("Chips", new Canvas { Order = FlightOrder })).With([.. chips.Select(static chip => chip.RectTransform.Object)]);

        var row = Controls.New("QuestItem", style.Looks.Well).With(
            Hidden(QuestRowMotion.Light, QuestArt.Light).Filling(),
            Flat.New(QuestRowMotion.Reward, new CanvasGroup()).Filling().With(AtChip(Controls.New("Chip", QuestArt.Chip)), reward),
            Flat.New("Mark").InWide(Flat.Left, 62, 0, ChipSize, ChipSize).InTall(Flat.Left, 26, 0, ChipSize, ChipSize)
                .With(Hidden(QuestRowMotion.TickMark, QuestArt.Tick).Filling()),
            Details(style, title, count, slider).InWide(Flat.Right, -26, 0, 624, 104).InTall(Flat.Right, -20, 0, 447, 112),
            flight);
        // The sounds and the animator are added to the row itself, and the view gets them as
        // references, so a part that is replaced above must be handed over here too.
        row.Add(new QuestView
        {
            titleLabel = title,
            progressLabel = count,
            rewardsLabel = amount,
            rewardsLabelCanvasGroup = reward.Get<CanvasGroup>()!,
            progressSlider = slider,
            questItemAnimator = row.Add(new Animator(QuestRowMotion.Machine) { KeepState = true }),
            flyingChips = chips,
            flyingChipsCanvas = flight.Get<Canvas>()!,
            sfxBarFillPlayer = row.Add(GameSounds.Player("quest-fill")),
            sfxChipEndedFly = row.Add(GameSounds.Player("chip-arrive")),
            sfxChipsStartFly = row.Add(GameSounds.Player("chips-fly")),
            questsAnimationConfig = config,
        });
        return row;
    }

    /// <summary>
    /// The texts take the top and the bar the bottom. The full bar lies exactly over the normal
    /// one, so that the last clip can fade it in and then switch the other off.
    /// </summary>
    static SceneObject Details(Style style, Label title, Label count, Slider slider)
    {
        // The title takes what the count leaves.
        var words = Flat.Row(
            style.Gap,
            Flat.New("QuestTitle", title, new LayoutElement { PreferredWidth = 1, FlexibleWidth = 1, PreferredHeight = WordsHeight }),
            Flat.New("QuestProgress", count));
        var bar = Flat.New("Bar", new ControlSkin(style.Looks.Progress) { Touchable = false }, slider);
        var fullBar = Hidden(QuestRowMotion.FullBar, style.Looks.Progress, new() { On = true });
        return Flat.New(QuestRowMotion.Details, new CanvasGroup()).With(
            words.Stretched(Flat.Top, 1, WordsHeight), bar.Stretched(Flat.Bottom, 22, BarHeight), fullBar.Stretched(Flat.Bottom, 22, BarHeight));
    }

    /// <summary>
    /// The chips differ in their starting value: 0, 0.4, 0.8, 0.2 and 0.6 for five of them. The
    /// step of 2 gives different values only while the count is odd.
    /// </summary>
    static FlyingChip FlyingChip(int number)
    {
        var chip = Controls.New("FlyingChip", QuestArt.FlyingChip, new() { Value = (float)(number * 2 % ChipCount) / ChipCount })
            .At(Flat.Middle, 0, 0, ChipSize, ChipSize);
        // A chip stays inactive until its flight starts, when QuestView.OnChipStarted switches it
        // on.
        chip.Active = false;
        return new(chip.Place(), chip.Get<ControlSkin>()!);
    }

    /// <summary>
    /// Used for the chip that stays and for the canvas of those that fly, so that the flight begins
    /// exactly on the drawn chip in both layouts.
    /// </summary>
    static SceneObject AtChip(SceneObject part) => part.InWide(Flat.Left, 22, 0, ChipSize, ChipSize).InTall(Flat.Left, 28, 17, 48, 48);

    /// <summary>
    /// The canvas group is what the clips change; without it there would be no alpha to fade in.
    /// </summary>
    static SceneObject Hidden(string name, ControlLook look, ControlFace face = default) =>
        Controls.New(name, look, face, new CanvasGroup { Alpha = 0 });
}
