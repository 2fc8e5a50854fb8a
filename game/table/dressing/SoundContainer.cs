/*
 * Creates the table's sound players once, when the component is created, and hands them out
 * through properties. Each player is added to this component's own object. Until OnCreated has run
 * the properties are null and the array of landing sounds is empty. Landing chips go through the
 * static ChipLands instead, which picks a sound by the chips below and drops those that follow too
 * closely.
 */
using Engine;
using Kestrune.Platform.Extra;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>The sounds of the table.</summary>
public sealed class SoundContainer : SceneSingleton<SoundContainer>
{
    const int ManyChips = 3;

    /// <summary>Chips that are heard closer together add up to a crack. In seconds.</summary>
    const double BetweenChips = 0.03;

    /// <summary>
    /// Ordered by what the chip lands on: cloth, a chip, a stack. PlayChip relies on these
    /// positions.
    /// </summary>
    SoundEffectPlayer[] landingChips = [];
    /// <summary>
    /// Game time in seconds before which no further landing chip is heard.
    /// </summary>
    double nextChip;

    public SoundEffectPlayer Deal { get; private set; } = null!;

    public SoundEffectPlayer FlipUpCard { get; private set; } = null!;

    public SoundEffectPlayer Discard { get; private set; } = null!;

    public SoundEffectPlayer Split { get; private set; } = null!;

    public SoundEffectPlayer Won { get; private set; } = null!;

    public SoundEffectPlayer Busted { get; private set; } = null!;

    public SoundEffectPlayer Blackjack { get; private set; } = null!;

    public SoundEffectPlayer Push { get; private set; } = null!;

    public SoundEffectPlayer ShuffleStart { get; private set; } = null!;

    public SoundEffectPlayer ShuffleSingleCard { get; private set; } = null!;

    public SoundEffectPlayer ShuffleStop { get; private set; } = null!;

    public SoundEffectPlayer DailyChallengeWonSfx { get; private set; } = null!;

    /// <summary>Chips slide over the cloth to the player.</summary>
    public SoundEffectPlayer ChipsPushed { get; private set; } = null!;

    /// <summary>The dealer takes a bet away.</summary>
    public SoundEffectPlayer ChipsTaken { get; private set; } = null!;

    /// <summary>A chip sounds dull on the cloth, bright on another one and short on many.</summary>
    public static void ChipLands(int on)
    {
        // Without a living table the call does nothing, so callers need not check first.
        if (Instance.Exists()) Instance.PlayChip(on);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Deal = Player("card-deal");
        FlipUpCard = Player("card-flip");
        Discard = Player("card-discard");
        Split = Player("hands-split");
        Won = Player("won");
        Busted = Player("lost");
        Blackjack = Player("blackjack");
        Push = Player("push");
        ShuffleStart = Player("shuffle-start");
        ShuffleSingleCard = Player("shuffle-card");
        ShuffleStop = Player("shuffle-stop");
        DailyChallengeWonSfx = Player("challenge-won");
        ChipsPushed = Player("chips-push");
        ChipsTaken = Player("chips-away");
        landingChips = [Player("chip-on-felt"), Player("chip-on-chip"), Player("chip-on-stack")];
    }

    void PlayChip(int on)
    {
        // A chip heard at 2.00 blocks others until 2.03. One at 2.02 is dropped, not postponed,
        // and leaves the limit where it was.
        if (Game.Clock.GameSeconds < nextChip) return;
        nextChip = Game.Clock.GameSeconds + BetweenChips;
        // With 0 chips below the first sound plays, with 1 or 2 the second, from 3 on the third.
        landingChips[on switch { 0 => 0, < ManyChips => 1, _ => 2 }].Play();
    }

    SoundEffectPlayer Player(string sound) => Object.Add(GameSounds.Player(sound));
}
